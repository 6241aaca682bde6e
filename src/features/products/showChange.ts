import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import type { AppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { reloadListings } from '#/features/listings';
import { TIME_TO_WORK } from '#/features/purchases';
import { fetchDealerDetails } from '#/features/session';

/** The credits, their history, and the listings as they are now. */
const show = (listingIds: string[]) => (dispatch: AppDispatch) => {
  void dispatch(fetchDealerDetails());
  dispatch(refreshCreditConsumption(true));
  if (listingIds.length) void dispatch(reloadListings(listingIds));
};

/** What waits for its second look. */
let later: { mark: number; listingIds: string[]; timer: ReturnType<typeof setTimeout> } | undefined;

/**
 * Shows the same once more when the back end has surely finished: until then it may tell how things were before. Many
 * changes in a row wait for one look, a minute after the last.
 */
export const showLater = (listingIds: string[]) => (dispatch: AppDispatch) => {
  const mark = sessionMark();
  clearTimeout(later?.timer);
  const waiting = later?.mark === mark ? later.listingIds : [];
  const all = [...new Set([...waiting, ...listingIds])];
  const timer = setTimeout(() => {
    later = undefined;
    if (sessionMark() === mark) dispatch(show(all));
  }, TIME_TO_WORK);
  later = { mark, listingIds: all, timer };
};

/**
 * Shows what a purchase, or any other change, has moved. What the app itself knows of the change is patched in after this:
 * `reloadListings` then sees which records are still the old ones.
 *
 * `unclear` names the listings of which only the back end knows how they stand now.
 */
export const showChange =
  (listingIds: string[] = [], unclear = listingIds) =>
  (dispatch: AppDispatch) => {
    dispatch(show(unclear));
    dispatch(showLater(listingIds));
  };

/** After a failure too, everything shows how it stands by now; without an answer once more when the work may be done. */
export const showAfterFailure =
  (failure: unknown, listingIds: string[] = []) =>
  (dispatch: AppDispatch) => {
    if (isLate(failure)) return;
    dispatch(show(listingIds));
    if (isUnanswered(failure)) dispatch(showLater(listingIds));
  };
