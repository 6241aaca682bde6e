import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import {
  fetchRefreshListingsData,
  renewListingsData,
  setIsRefreshListingPage,
  setSelectActive,
  useInvalidateGetListingFilterOptionsQuery,
  useListingSetActive,
  useRefreshListingsPageSelector,
} from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';

/**
 * Loads everything anew when the dealer pulls the list. After a long absence, or when another screen has changed something,
 * the list renews itself and keeps its place.
 */
export function useRefreshList() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { reset: forgetFilterOptions } = useInvalidateGetListingFilterOptionsQuery();
  const isWanted = useRefreshListingsPageSelector();

  const refresh = async () => {
    dispatch(setSelectActive(false));
    forgetFilterOptions();
    await dispatch(fetchRefreshListingsData());
    // Credits and package figures follow: requests wait for one another, and the cars come first.
    if (getState().authState.isLoggedIn) await dispatch(fetchDealerDetails());
  };

  const renew = () => {
    dispatch(setIsRefreshListingPage(false));
    forgetFilterOptions();
    return dispatch(renewListingsData());
  };
  useNewStart(renew, { isBusy: useListingSetActive(), isWanted });

  return refresh;
}
