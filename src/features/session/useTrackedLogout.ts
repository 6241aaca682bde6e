import { EVENTS, useAnalytics } from '#/core/analytics';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useLogout } from '#/core/session';

/** The logout that the user asks for: it is counted once the device has forgotten the session. */
export function useTrackedLogout() {
  const logout = useLogout();
  const { sendTrackEvent } = useAnalytics();

  const sendEvent = () => {
    sendTrackEvent(EVENTS.EVENT_NAME_LOG_OUT).catch((error: unknown) =>
      exceptionHandler(ExceptionContexts.EVENT_NAME_LOG_OUT_ERROR, error),
    );
  };

  return () => {
    logout(sendEvent).catch((error: unknown) =>
      exceptionHandler(ExceptionContexts.LOGOUT_FUNCTION_EXCEPTION, error),
    );
  };
}
