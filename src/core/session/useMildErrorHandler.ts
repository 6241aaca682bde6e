import { useErrorToast } from '#/core/state/useErrorToast';
import { reactionTo } from './reactionTo';
import { useApiErrorHandler } from './useApiErrorHandler';

/** The common reaction to a failed request that the screen survives: a toast, never the crash screen. */
export function useMildErrorHandler() {
  const showError = useErrorToast();
  const { handleError } = useApiErrorHandler();
  return (error: unknown, fallback: () => void = showError) => {
    if (reactionTo(error) === 'crash') showError();
    else handleError(error, fallback);
  };
}
