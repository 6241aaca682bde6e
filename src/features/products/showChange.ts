import type { AppDispatch } from '#/core/state/hooks';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { reloadListings } from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';

/** Shows what a purchase, or any other change, has moved: the credits, their history, and the listings as they are now. */
export const showChange =
  (listingIds: string[] = []) =>
  (dispatch: AppDispatch) => {
    void dispatch(fetchDealerDetails());
    dispatch(refreshCreditConsumption(true));
    if (listingIds.length) void dispatch(reloadListings(listingIds));
  };
