import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { GET_ACCOUNTS } from '#/core/addresses';
import { ERRORS, RefusedError } from '#/core/client';

export type Reaction =
  | 'nothing'
  | 'permissionsChanged'
  | 'logout'
  | 'hibernated'
  | 'toast'
  /** A toast, and the crash screen in place of what the caller draws. */
  | 'crash'
  | 'fallback';

/** What the whole app does about a failure: an error, the plain record that a store action makes of it, a body, or a text. */
export function reactionTo(failure: unknown): Reaction {
  const { message, unexpectedError, url, unknown } = fieldsOf(failure);
  const text = typeof message === 'string' ? message : '';
  const isWord = (word: string) => failure === word || text === word;

  if (isLate(failure)) return 'nothing';
  if (text === ERRORS.PERMISSION_NOT_ALLOWED) return 'permissionsChanged';
  if (unexpectedError && typeof url === 'string' && url.includes(GET_ACCOUNTS)) return 'logout';
  if (text.includes(ERRORS.LOGGED_OUT)) return 'logout';
  if (text.includes(ERRORS.HIBERNATED)) return 'hibernated';
  if (text.includes(ERRORS.TIMEOUT)) return 'crash';
  if (unknown || isWord(ERRORS.UNKNOWN)) return 'toast';
  if (isWord(ERRORS.BLOCKER)) return 'crash';
  return 'fallback';
}

/** Whether the dealer can do nothing more with this account after the failure. */
export const endsSession = (failure: unknown) =>
  ['permissionsChanged', 'logout', 'hibernated'].includes(reactionTo(failure));

const fieldsOf = (failure: unknown): Record<string, unknown> =>
  Object(failure instanceof RefusedError ? failure.body : failure);
