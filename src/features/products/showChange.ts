import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import type { AppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { reloadListings } from '#/features/listings';
import { TIME_TO_WORK } from '#/features/purchases';
import { fetchDealerDetails } from '#/features/session';

/** Shows what a purchase, or any other change, has moved: the credits, their history, and the listings as they are now. */
export const showChange =
  (listingIds: string[] = []) =>
  (dispatch: AppDispatch) => {
    void dispatch(fetchDealerDetails());
    dispatch(refreshCreditConsumption(true));
    if (listingIds.length) void dispatch(reloadListings(listingIds));
  };

/** After a failure too, everything shows how it stands by now; without an answer once more when the work may be done. */
export const showAfterFailure = (failure: unknown, listingIds?: string[]) => (dispatch: AppDispatch) => {
  if (isLate(failure)) return;
  dispatch(showChange(listingIds));
  if (!isUnanswered(failure)) return;
  const mark = sessionMark();
  setTimeout(() => {
    if (sessionMark() === mark) dispatch(showChange(listingIds));
  }, TIME_TO_WORK);
};
