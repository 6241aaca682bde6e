import { useRoutes } from '#/core/routes';
import type { Listing } from '#/features/listings';
import { isLive, useCredits, useListingRights } from '#/features/products/availability';
import { useBookCotd } from '#/features/products/cotd/useBookCotd';
import { useFreeDay } from '#/features/products/cotd/useFreeDay';
import { ProductAction } from './ProductAction';

/** The car of the day is booked for one listing at a time, and only while the back end has a day for it. */
export function CotdAction({ selection, onBooking }: { selection: Listing[]; onBooking: () => void }) {
  const { mayApply } = useListingRights();
  const { isVASActive } = useCredits();
  const { open } = useRoutes();
  const bookCotd = useBookCotd('LPV');
  const listing = selection.length === 1 ? selection[0] : undefined;
  const { hasFreeDay, isLoading } = useFreeDay(listing);

  const book = () =>
    bookCotd(listing!, params => {
      open('CotdBooking', params);
      onBooking();
    });

  return (
    <ProductAction
      product="cotd"
      active={Boolean(listing && hasFreeDay) && mayApply && isVASActive('cotd', selection)}
      isLoading={isLoading}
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
