import { useFailedLoad } from '@sellvane/platform/requests/failedLoads';
import { useApiErrorHandler } from './useApiErrorHandler';

/** The app's common reaction to a read that has failed, once for each failure. The screen stays, and `loadAgain` is part of its next try. */
export function useFailedRead(
  failure: unknown,
  loadAgain: () => void,
  { isQuiet = false, isLoading = false } = {},
) {
  const { handleError } = useApiErrorHandler({ isQuiet });
  useFailedLoad(failure, { tell: handleError, loadAgain, isLoading });
}
