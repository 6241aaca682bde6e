import { useEffect, useState } from 'react';
import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { fetchListingsDetails, isMissing } from '#/features/listings';

const LOADER_LIMIT = 10_000;

/** The listing that a lead is about. It counts as deleted when the back end says so, or names none. */
export function useLeadListing(uuid = '') {
  const { data, isLoading, isLoadingError } = useApiQuery({
    queryKey: ['lead-listing', uuid],
    queryFn: ({ signal }) => fetchListingsDetails(uuid, signal),
    enabled: uuid !== '',
    ...ONE_VISIT,
  });

  // A late answer is still shown when it comes.
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setOverdue(true), LOADER_LIMIT);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return {
    listing: data && !isMissing(data) ? data : undefined,
    isDeleted: uuid === '' || isMissing(data ?? null),
    isLoading: isLoading && !isOverdue,
    hasFailed: isLoadingError,
  };
}
