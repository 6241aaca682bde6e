import { useState } from 'react';
import { getSleeper } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { reactionTo } from './reactionTo';
import { useLogout } from './useLogout';

interface Options {
  /** A time-out gets the toast alone, not the crash screen: what was typed or loaded would be lost with the screen. */
  keepsScreen?: boolean;
}

/** The app's common reaction to failed requests. The fallback is for failures that are not recognised: the error toast. */
export function useApiErrorHandler({ keepsScreen = false }: Options = {}) {
  const showToast = useShowToast();
  const logout = useLogout();
  const { resetTo } = useRoutes();
  const raise = useRaise();

  const sayItFailed = () => showToast('error', 'generic_error');

  const handleError = (error?: unknown, fallback = sayItFailed, fromPostLogin = false) => {
    switch (reactionTo(error)) {
      case 'permissionsChanged':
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
        if (!keepsScreen) raise(error);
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
