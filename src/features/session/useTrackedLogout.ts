import { trackEvent } from '#/core/analytics';
import { useLogout } from '#/core/session';

/** The logout that the user asks for: it is counted once the device has forgotten the session. */
export function useTrackedLogout() {
  const logout = useLogout();
  return () => logout(() => trackEvent('EVENT_NAME_LOG_OUT'));
}
