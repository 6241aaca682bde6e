import { ExceptionContexts, reportAs } from '#/core/reporting';
import type { AppDispatch } from '#/core/state/hooks';
import { fetchListingsDetails, isMissing } from './listingsApi';
import { updateListing } from './listingState';

/** Asks for a listing again after an action: the back end alone knows the new dates. */
export const reloadListing = (id: string) => (dispatch: AppDispatch) =>
  fetchListingsDetails(id).then(listing => {
    if (!isMissing(listing)) dispatch(updateListing({ operation: 'updated', listing }));
  }, reportAs(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA));
