import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import type { AppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { reloadListings } from '#/features/listings';
import { TIME_TO_WORK } from '#/features/purchases';
import { fetchDealerDetails } from '#/features/session';

/** Shows the credits, their history, and the listings as they are now. */
const show = (listingIds: string[]) => (dispatch: AppDispatch) => {
  void dispatch(fetchDealerDetails());
  dispatch(refreshCreditConsumption(true));
  if (listingIds.length) void dispatch(reloadListings(listingIds));
};

/**
 * Right after a change the back end may still tell how things were before. So whoever has made one looks again when it has
 * surely finished.
 */
export function lookAgain(look: () => void) {
  const mark = sessionMark();
  setTimeout(() => {
    if (sessionMark() === mark) look();
  }, TIME_TO_WORK);
}

/**
 * Shows what a purchase, or any other change, has moved. The listings show what was patched until they are looked at again;
 * only the `unclear` ones are asked for at once.
 */
export const showChange =
  (listingIds: string[] = [], unclear: string[] = []) =>
  (dispatch: AppDispatch) => {
    dispatch(show(unclear));
    lookAgain(() => dispatch(show(listingIds)));
  };

/** After a failure too, everything shows how it stands by now; without an answer once more when the work may be done. */
export const showAfterFailure =
  (failure: unknown, listingIds: string[] = []) =>
  (dispatch: AppDispatch) => {
    if (isLate(failure)) return;
    dispatch(show(listingIds));
    if (isUnanswered(failure)) lookAgain(() => dispatch(show(listingIds)));
  };
