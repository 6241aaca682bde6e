import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { byAnybody, newSince, sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import type { AppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import {
  fetchListingsDetails,
  isMissing,
  type Listing,
  reloadListings,
  showRecord,
} from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';

/** What a change leaves in a listing's record. There is no record once the listing is deleted. */
export type TracesIn = (record: Listing | undefined) => unknown[];

interface Changed<Target> {
  listing: Target;
  record: Listing | undefined;
  trace: unknown;
}

interface Change<Target, Result> {
  send: () => Promise<Result>;
  tracesIn: TracesIn;
  /** It costs nothing, and is the same whoever has done it. */
  isAnybodys?: boolean;
  /** What `send` would have answered, by the traces that were found: one at least. */
  resultOf: (changed: Changed<Target>[]) => Result;
}

/** Back ends have finished purchases long after the app had stopped waiting for the answer. */
const LOOK_AGAIN_AFTER = [5_000, 15_000, 40_000];

/**
 * Changes listings, or buys something for them. When no good answer comes, the back end's records tell for each listing
 * whether it was done all the same. Without any answer the app looks again for a while: a purchase that is late shows by
 * itself. After every failure, listings and credits show how they stand by now.
 */
export const changeListings =
  <Target extends Pick<Listing, 'id'>, Result>(
    listings: Target[],
    { send, tracesIn, isAnybodys, resultOf }: Change<Target, Result>,
  ) =>
  async (dispatch: AppDispatch): Promise<Result> => {
    let records: (Listing | undefined)[] = [];
    const look = async () => {
      const answers = await Promise.all(listings.map(({ id }) => fetchListingsDetails(id)));
      records = answers.map(answer => (isMissing(answer) ? undefined : answer));
      return records.flatMap((record, index) => tracesIn(record).map(trace => ({ index, trace })));
    };
    const search = isAnybodys ? byAnybody(look) : newSince(look);

    const showRecords = () =>
      records.forEach((record, index) => dispatch(showRecord(listings[index]!.id, record)));
    const showCredits = () => {
      void dispatch(fetchDealerDetails());
      dispatch(refreshCreditConsumption(true));
    };
    const lookAgain = async () => {
      const mark = sessionMark();
      for (const pause of LOOK_AGAIN_AFTER) {
        await new Promise(goOn => setTimeout(goOn, pause));
        if (mark !== sessionMark()) return;
        const changed = await search.findNew().catch(() => []);
        if (!changed.length) continue;
        showRecords();
        showCredits();
      }
    };

    try {
      return await sendOrFind(send, search, found => {
        // The back end may still be at work on the others.
        if (found.length < listings.length) void lookAgain();
        return resultOf(
          found.map(({ index, trace }) => ({ listing: listings[index]!, record: records[index], trace })),
        );
      });
    } catch (failure) {
      if (!isLate(failure)) {
        showRecords();
        showCredits();
      }
      if (isUnanswered(failure)) void lookAgain();
      throw failure;
    }
  };

/** What an action has left out may have been changed by a colleague, or deleted. */
export const reloadLeftOut = (listings: Listing[], doneIds: number[]) => (dispatch: AppDispatch) => {
  const leftOut = listings.filter(({ legacy_id }) => !doneIds.some(id => `${id}` === `${legacy_id}`));
  if (leftOut.length) void dispatch(reloadListings(leftOut.map(({ id }) => id)));
};
