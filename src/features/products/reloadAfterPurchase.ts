import type { AppDispatch } from '#/core/state/hooks';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { setIsRefreshDetails, setIsRefreshListingPage } from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';

/** Where the app cannot tell what was bought and paid, it asks again: for the balance, the history and the listings. */
export const reloadAfterPurchase = () => (dispatch: AppDispatch) => {
  void dispatch(fetchDealerDetails());
  dispatch(refreshCreditConsumption(true));
  dispatch(setIsRefreshDetails(true));
  dispatch(setIsRefreshListingPage(true));
};
