import { useErrorToast } from '#/core/state/useErrorToast';
import { reactionTo } from './reactionTo';
import { useApiErrorHandler } from './useApiErrorHandler';

/** The common reaction to a failed request that the screen can do without: a toast, never the crash screen. */
export function useMildErrorHandler() {
  const showError = useErrorToast();
  const { handleError } = useApiErrorHandler();
  return (error: unknown) => {
    if (reactionTo(error) === 'crash') showError();
    else handleError(error, showError);
  };
}
