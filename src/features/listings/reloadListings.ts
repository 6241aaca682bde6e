import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import type { AppDispatch, RootState } from '#/core/state/hooks';
import type { Listing } from './listing';
import { fetchListingsDetails, isMissing } from './listingsApi';
import { setIsRefreshDetails, updateListing } from './listingState';

/** Shows how a listing stands by now. There is no record once it is deleted: then its open page looks for itself, and closes. */
export const showRecord =
  (id: string, record: Listing | undefined) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (record) {
      dispatch(updateListing({ operation: 'updated', listing: record }));
      return;
    }
    dispatch(updateListing({ operation: 'deleted', listing: { id } }));
    const { currentListing } = getState().listingState;
    if (currentListing && 'id' in currentListing && currentListing.id === id)
      dispatch(setIsRefreshDetails(true));
  };

/**
 * Asks for listings again: after an action the back end alone knows the new dates. Resolves with their records, none for
 * one that was deleted, or with nothing when they could not be had.
 */
export const reloadListings = (ids: string[]) => async (dispatch: AppDispatch) => {
  try {
    const answers = await Promise.all(ids.map(id => fetchListingsDetails(id)));
    return answers.map((answer, index) => {
      const listing = isMissing(answer) ? undefined : answer;
      dispatch(showRecord(ids[index]!, listing));
      return listing;
    });
  } catch (failure) {
    exceptionHandler(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA, failure);
    return undefined;
  }
};
