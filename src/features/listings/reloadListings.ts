import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import type { AppDispatch, RootState } from '#/core/state/hooks';
import { getAllListingsURL } from './filters';
import type { Listing } from './listing';
import { fetchListingsDetails, fetchListingsPage, isMissing } from './listingsApi';
import { setIsRefreshDetails, setIsRefreshListingPage, updateListing } from './listingState';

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

/** So many are asked for one by one. */
const FEW = 10;
/** Of more, the page with what was changed last tells. The list renews the others where somebody looks at them. */
const NEWEST = '?limit=100&sort_by=updated_desc';

/**
 * Asks for listings again: after an action the back end alone knows the new dates. Resolves to whether they could be had.
 * Whoever has changed their status names the new one: a record with another is still the old one, and is passed over.
 */
export const reloadListings = (ids: string[], newStatus?: string) => async (dispatch: AppDispatch) => {
  const showOne = async (id: string) => {
    const answer = await fetchListingsDetails(id);
    if (isMissing(answer)) dispatch(showRecord(id, undefined));
    else if (!newStatus || answer.status === newStatus) dispatch(showRecord(id, answer));
  };
  try {
    if (ids.length <= FEW) await Promise.all(ids.map(showOne));
    else {
      const { rows } = await fetchListingsPage(getAllListingsURL() + NEWEST, undefined, undefined);
      const found = rows.filter(({ id }) => ids.includes(id));
      for (const record of found) dispatch(showRecord(record.id, record));
      if (found.length < ids.length) dispatch(setIsRefreshListingPage(true));
    }
    return true;
  } catch (failure) {
    exceptionHandler(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA, failure);
    return false;
  }
};
