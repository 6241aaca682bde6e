import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import type { Listing } from '#/features/listings';
import { isLive, useCredits, useListingRights } from '#/features/products/availability';
import { getCanBeCOTD } from '#/features/products/cotd/cotdApi';
import { useBookCotd } from '#/features/products/cotd/useBookCotd';
import { ProductAction } from './ProductAction';

/** The car of the day is booked for one listing at a time, and only while the back end has a day for it. */
export function CotdAction({ selection, onBooking }: { selection: Listing[]; onBooking: () => void }) {
  const { mayApply } = useListingRights();
  const { isVASActive } = useCredits();
  const { open } = useRoutes();
  const bookCotd = useBookCotd('LPV');
  const listing = selection.length === 1 ? selection[0] : undefined;

  // Kept under the listing's id: a late answer never speaks for another car.
  const { data: hasFreeDay, isFetching } = useApiQuery({
    queryKey: ['can-be-cotd', listing?.id],
    queryFn: ({ signal }) => getCanBeCOTD(listing!.id, signal),
    // The back end signs out whoever asks without the right.
    enabled: listing !== undefined && mayApply,
    ...ONE_VISIT,
  });

  const book = () =>
    bookCotd(listing!, params => {
      open('CotdBooking', params);
      onBooking();
    });

  return (
    <ProductAction
      product="cotd"
      active={Boolean(listing && hasFreeDay) && !isFetching && mayApply && isVASActive('cotd', selection)}
      isLoading={isFetching}
      obstacle={obstacleOf(listing, mayApply)}
      onPress={book}
    />
  );
}

function obstacleOf(listing: Listing | undefined, mayApply: boolean) {
  if (!listing || !isLive(listing)) return 'vas_not_allowed';
  if (listing.is_cotd_eligible) return undefined;
  return mayApply ? 'cotd_not_eligible' : 'not_allow_action';
}
