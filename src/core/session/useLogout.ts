import { usePerformLogout } from 'auction-app-module';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { endSession, forgetSession } from './endSession';

/** Hands out the routine that ends the session everywhere. It returns at once; what must follow the logout goes into `after`. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const leaveAuctions = usePerformLogout();

  return (before?: () => void, after?: () => void) => {
    endSession({ dispatch, leaveAuctions, before, after }).catch(
      reportAs(ExceptionContexts.LOGOUT_FUNCTION_EXCEPTION),
    );
  };
}

/** For an account that is no more: its session is forgotten at once, while a screen still says so. That screen logs out. */
export function useForgetSession() {
  const leaveAuctions = usePerformLogout();
  return () => {
    forgetSession(leaveAuctions).catch(reportAs(ExceptionContexts.LOGOUT_FUNCTION_EXCEPTION));
  };
}
