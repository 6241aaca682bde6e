import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import type { AppDispatch } from '#/core/state/hooks';
import { fetchListingsDetails, isMissing } from './listingsApi';
import { updateListing } from './listingState';

/**
 * Asks for listings again: after an action the back end alone knows the new dates. Resolves with their records, none for
 * one that was deleted, or with nothing when they could not be had.
 */
export const reloadListings = (ids: string[]) => async (dispatch: AppDispatch) => {
  try {
    const answers = await Promise.all(ids.map(fetchListingsDetails));
    return answers.map((listing, index) => {
      if (isMissing(listing)) {
        dispatch(updateListing({ operation: 'deleted', listing: { id: ids[index]! } }));
        return undefined;
      }
      dispatch(updateListing({ operation: 'updated', listing }));
      return listing;
    });
  } catch (failure) {
    exceptionHandler(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA, failure);
    return undefined;
  }
};
