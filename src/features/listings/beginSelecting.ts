import type { AppDispatch } from '#/core/state/hooks';
import { setIsRefreshListingPage, setSelectActive } from './listingState';
import { stopRefreshingListings } from './thunks';

/** Turns select mode on. The cars stand still under the finger that marks them: a refresh waits until it ends. */
export const beginSelecting = () => (dispatch: AppDispatch) => {
  dispatch(setSelectActive(true));
  if (dispatch(stopRefreshingListings())) dispatch(setIsRefreshListingPage(true));
};
