/*
 * Combines the dealer's rights, the window size and the booking flow into one handler for a press.
 */
import type { ParamsOf } from '#/core/routes';
import { DETAIL_MODAL_STATE, updateDetailsModalState } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLargeLayout } from '#/core/windowSize';
import type { Listing } from '#/features/listings';
import { useListingRights } from '#/features/products/availability';
import { useBookCotd } from '#/features/products/cotd/useBookCotd';

/** Books car-of-the-day days, in wide windows over the page. Undefined for those who may not. */
export function useRedirectToBooking(listing: Listing) {
  const { mayApply } = useListingRights();
  const bookCotd = useBookCotd('DPV');
  const isLarge = useIsLargeLayout();
  const dispatch = useAppDispatch();

  // Takes the parameters of the booking route and passes them as props to the booking inside the
  // modal, so both ways of opening share one set.
  const openInModal = (childrenProps: ParamsOf<'CotdBooking'>) =>
    void dispatch(
      updateDetailsModalState({
        showModal: true,
        position: 'center',
        childComponent: DETAIL_MODAL_STATE.COTD,
        childrenProps,
        containerProps: { maxH: '95vh' },
      }),
    );

  // In narrow windows no opener is passed, which leaves the opening to `bookCotd`.
  return mayApply ? () => bookCotd(listing, isLarge ? openInModal : undefined) : undefined;
}
