import { ERRORS, RefusedError } from '#/core/client';
import type { TextKey } from '#/core/texts';

/** What a refused login tells the dealer. */
export function loginFailureText(failure: unknown): TextKey {
  const { message } = Object(failure) as { message?: unknown };
  const says = (words: string) => typeof message === 'string' && message.includes(words);

  if (message === ERRORS.PERMISSION_NOT_ALLOWED) return 'login_screen.not_registered.description';
  if (says(ERRORS.HIBERNATED)) return 'hibernated_title';
  if (says('User account does not exist')) return 'login_screen.not_registered.description';
  if (says(ERRORS.TIMEOUT)) return 'oops';
  // Only the back end's own answer says anything about the password.
  if (failure instanceof Error || new RefusedError(failure).isTrouble) return 'generic_error';
  return 'login_screen.incorrect_email_password.description';
}
