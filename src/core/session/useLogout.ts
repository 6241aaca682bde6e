import { usePerformLogout } from 'auction-app-module';
import { useAppDispatch } from '#/core/state/hooks';
import { endSession } from './endSession';

/** Hands out the routine that ends the session everywhere. It returns at once; what must follow the logout goes into `after`. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const leaveAuctions = usePerformLogout();

  return async (before?: () => void, after?: () => void) => {
    void endSession({ dispatch, leaveAuctions, before, after });
  };
}
