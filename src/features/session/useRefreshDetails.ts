import { blockerError } from '#/core/client';
import { useApiErrorHandler } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import { fetchDealerDetails } from './fetchDealerDetails';

/** Fetches the dealer's details anew. False when that failed: the app has reacted to it, and nothing else may follow. */
export function useRefreshDetails() {
  const dispatch = useAppDispatch();
  const { handleError } = useApiErrorHandler();

  return async () => {
    const details = await dispatch(fetchDealerDetails());
    if (!fetchDealerDetails.rejected.match(details)) return true;
    handleError(details.error, () => handleError(blockerError()));
    return false;
  };
}
