import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { useApiQuery } from '#/core/requests';
import type { Listing } from '#/features/listings';
import { useListingRights } from '../availability';
import { useMayLackRight } from '../useMayLackRight';
import { getCanBeCOTD } from './cotdApi';

/**
 * Whether a car-of-the-day day is free for the listing; undefined as long as that is not known. The back end is asked
 * where its record does not say so. It `isQuiet` where something else on the screen tells of a failure.
 */
export function useFreeDay(listing: Listing | undefined, { isQuiet = false } = {}) {
  const { mayApply } = useListingRights();
  const mayLackRight = useMayLackRight();
  // The back end refuses whoever lacks the right.
  const isAsked = listing !== undefined && listing.can_be_cotd === undefined && mayApply;
  const { data, isLoading, isLoadingError, refetch } = useApiQuery({
    // Under the listing's id a late answer never speaks for another car. A booking may have taken the last free day.
    queryKey: ['can-be-cotd', listing?.id, listing?.cotd_booked_slots?.length],
    queryFn: ({ signal }) => getCanBeCOTD(listing!.id, signal).catch(mayLackRight),
    enabled: isAsked,
    gcTime: 0,
    refetchOnWindowFocus: false,
    isQuiet,
  });
  useNewStart(async () => !isAsked || refetch({ cancelRefetch: false }));

  return {
    hasFreeDay: listing?.can_be_cotd ?? data,
    isLoading,
    hasFailed: isAsked && isLoadingError,
  };
}
