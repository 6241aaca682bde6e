import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { useEffect, useEffectEvent } from 'react';
import { ExceptionContexts, reportAs } from '#/core/reporting';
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

/** Loads everything anew: when the dealer pulls the list or comes back to it, or another screen has changed something. */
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

  const refreshOnDemand = useEffectEvent(() => {
    refresh().catch(reportAs(ExceptionContexts.ON_REFRESH_HANDLER_LISTING_EXCEPTION));
    dispatch(setIsRefreshListingPage(false));
  });
  useEffect(() => {
    if (isWanted) refreshOnDemand();
  }, [isWanted]);

  const renew = () => {
    forgetFilterOptions();
    return dispatch(renewListingsData());
  };
  useNewStart(renew, { isBusy: useListingSetActive() });

  return refresh;
}
