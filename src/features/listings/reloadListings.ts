import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import type { AppDispatch, RootState } from '#/core/state/hooks';
import { fetchRecords } from './fetchRecords';
import type { Listing } from './listing';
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
 * Asks for listings again: after an action the back end alone knows the new dates. Resolves to whether all of them could
 * be had.
 */
export const reloadListings = (ids: string[]) => async (dispatch: AppDispatch) => {
  try {
    await fetchRecords(ids, (id, record) => dispatch(showRecord(id, record)));
    return true;
  } catch (failure) {
    exceptionHandler(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA, failure);
    return false;
  }
};
