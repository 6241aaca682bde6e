import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { fetchListingsDetails, isMissing } from '#/features/listings';

/** The listing that a lead is about. It counts as deleted when the back end says so, or names none. */
export function useLeadListing(uuid = '') {
  const { data, isLoading, isLoadingError } = useApiQuery({
    queryKey: ['lead-listing', uuid],
    queryFn: ({ signal }) => fetchListingsDetails(uuid, signal),
    enabled: uuid !== '',
    ...ONE_VISIT,
  });

  return {
    listing: data && !isMissing(data) ? data : undefined,
    isDeleted: uuid === '' || isMissing(data ?? null),
    isLoading,
    hasFailed: isLoadingError,
  };
}
