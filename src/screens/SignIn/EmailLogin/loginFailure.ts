import { kindOf } from '@sellvane/platform/requests/RequestError';
import { failureOf } from '#/core/client';
import type { TextKey } from '#/core/texts';

/** What a refused login tells the dealer. */
export function loginFailureText(failure: unknown): TextKey {
  const error = failure instanceof Error ? failure : failureOf(failure);
  if (error.message.includes('User account does not exist')) return 'login_screen.not_registered.description';
  switch (kindOf(error)) {
    case 'permissionsChanged':
      return 'login_screen.not_registered.description';
    case 'hibernated':
      return 'hibernated_title';
    case 'timeout':
      return 'oops';
    // Only the back end's own answer says anything about the password.
    case 'refused':
      return 'login_screen.incorrect_email_password.description';
    default:
      return 'generic_error';
  }
}
