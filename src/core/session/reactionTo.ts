import { type FailureKind, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { GET_ACCOUNTS } from '#/core/addresses';

export type Reaction =
  | 'nothing'
  | 'permissionsChanged'
  | 'logout'
  | 'hibernated'
  /** A toast, and the crash screen in place of what the caller draws. */
  | 'crash'
  /** The caller's own: as a rule the error toast. */
  | 'fallback';

const REACTIONS: Partial<Record<FailureKind, Reaction>> = {
  late: 'nothing',
  permissionsChanged: 'permissionsChanged',
  loggedOut: 'logout',
  hibernated: 'hibernated',
  timeout: 'crash',
  blocker: 'crash',
};

/** What the whole app does about a failure. */
export function reactionTo(failure: unknown): Reaction {
  const { unexpectedError, url } = Object(failure instanceof RequestError && failure.body);
  if (unexpectedError && typeof url === 'string' && url.includes(GET_ACCOUNTS)) return 'logout';
  return REACTIONS[kindOf(failure) ?? 'refused'] ?? 'fallback';
}

/** Whether the dealer can do nothing more with this account after the failure. */
export const endsSession = (failure: unknown) =>
  ['permissionsChanged', 'logout', 'hibernated'].includes(reactionTo(failure));
