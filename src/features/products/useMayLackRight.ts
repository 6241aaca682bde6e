import { kindOf } from '@sellvane/platform/requests/RequestError';
import { mayLackRight } from '#/core/client';
import { useRefreshRights } from '#/features/session';

/**
 * `mayLackRight` for what is done to listings. The agency has changed what the user may do, so that is asked anew: the
 * buttons turn grey, and whoever no longer works there is signed out.
 */
export function useMayLackRight() {
  const refreshRights = useRefreshRights();
  return (failure: unknown) => {
    if (kindOf(failure) === 'permissionsChanged') void refreshRights();
    return mayLackRight(failure);
  };
}
