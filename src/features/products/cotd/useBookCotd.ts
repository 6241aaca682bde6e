/*
 * Opens the booking screen for a listing, at once or, with one package, from a popup that adds the
 * required and total credits to the params. The choice is made inside withDetails, because
 * isOnePackage comes from there.
 */
import { type ParamsOf, useRoutes } from '#/core/routes';
import type { Listing } from '#/features/listings';
import { useWithDetails } from '#/features/session';
import { useOpsListingActions } from '../onePackage/useOpsListingActions';

/** Leads to the booking of car-of-the-day days. Dealers with one package see first what a day costs. */
export function useBookCotd(source: ParamsOf<'CotdBooking'>['source']) {
  const withDetails = useWithDetails();
  const { opsCotdPopup } = useOpsListingActions();
  const { open } = useRoutes();

  const openScreen = (params: ParamsOf<'CotdBooking'>) => open('CotdBooking', params);

  return function bookCotd(listing: Listing, openElsewhere?: typeof openScreen) {
    // Whatever the caller passes replaces the route on both ways, with the popup and without it.
    const openBooking = openElsewhere ?? openScreen;
    const params = { listing_id: listing.id, source, car_make: listing.make, car_model: listing.model };
    void withDetails(({ isOnePackage }) => {
      if (!isOnePackage) return openBooking(params);
      opsCotdPopup(
        ({ requiredCredits, totalCredits }) => openBooking({ ...params, requiredCredits, totalCredits }),
        listing,
      );
    });
  };
}
