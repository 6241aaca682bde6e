import { type FailureKind, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { useState } from 'react';
import { GET_ACCOUNTS } from '#/core/addresses';
import { getSleeper } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { useLogout } from '../session/useLogout';

interface Options {
  /** After a time-out the crash screen takes the place of the caller's, which has nothing else to show. */
  replacesScreen?: boolean;
  /** Nobody waits for what was asked, or its own place tells of the failure. Only the end of the session is everybody's business. */
  isQuiet?: boolean;
}

/** The app's common reaction to failed requests. The fallback is for failures that are not recognised: the error toast. */
export function useApiErrorHandler({ replacesScreen = false, isQuiet = false }: Options = {}) {
  const showToast = useShowToast();
  const closeToast = useCloseToast();
  const logout = useLogout();
  const { resetTo } = useRoutes();
  const raise = useRaise();

  const sayItFailed = () => showToast('error', 'generic_error');

  const handleError = (error?: unknown, fallback = sayItFailed, fromPostLogin = false) => {
    if (isQuiet && reactionTo(error) !== 'logout') return;
    switch (reactionTo(error)) {
      case 'permissionsChanged':
        // Nobody is signed out without a word.
        closeToast();
        showToast('error', 'permissions_changed');
        logout();
        break;
      case 'logout':
        logout();
        break;
      case 'hibernated':
        if (fromPostLogin) resetTo('SelectAccountScreen');
        else
          resetTo({ screen: 'HibernatedUserScreen', params: { number: getSleeper(error)?.managerNumber } });
        break;
      case 'crash':
        sayItFailed();
        if (replacesScreen) raise(error);
        break;
      case 'fallback':
        fallback();
        break;
    }
  };

  return { handleError };
}

/** Hands a failure to the nearest error boundary when the component is drawn next. */
function useRaise() {
  const [raised, setRaised] = useState<{ failure: unknown }>();
  if (raised) throw raised.failure;
  return (failure: unknown) => setRaised({ failure });
}

export type Reaction =
  | 'nothing'
  | 'permissionsChanged'
  | 'logout'
  | 'hibernated'
  /** A toast, and perhaps the crash screen in place of what the caller draws. */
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
