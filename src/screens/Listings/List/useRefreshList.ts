import type { ReadSight } from '@sellvane/platform/lists/paging';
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
 * How the list is loaded anew: from its top when the dealer pulls it; in its place after a long absence, or when another
 * screen has changed something.
 */
export function useRefreshList() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { reset: forgetFilterOptions } = useInvalidateGetListingFilterOptionsQuery();
  const isRenewalWanted = useRefreshListingsPageSelector();
  useNewStart(async () => forgetFilterOptions());

  const onRefresh = async () => {
    dispatch(setSelectActive(false));
    forgetFilterOptions();
    await dispatch(fetchRefreshListingsData());
    // Credits and package figures follow: requests wait for one another, and the cars come first.
    if (getState().authState.isLoggedIn) await dispatch(fetchDealerDetails());
  };

  const onRenew = (readSight: ReadSight) => {
    if (isRenewalWanted) {
      dispatch(setIsRefreshListingPage(false));
      forgetFilterOptions();
    }
    return dispatch(renewListingsData(readSight));
  };

  return { onRefresh, onRenew, isRenewalWanted, isRenewalPutOff: useListingSetActive() };
}
