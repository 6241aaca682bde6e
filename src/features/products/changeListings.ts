import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { byAnybody, keepLooking, newSince } from '@sellvane/platform/requests/sendOrFind';
import { sendOrFind } from '#/core/client';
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
  /** Names what is changed, beside the listings. */
  name: string;
  send: () => Promise<Result>;
  tracesIn: TracesIn;
  /** Whether the record also shows the choice that was made beside it. Without that, somebody else has made the change. */
  isAsChosen?: (record: Listing | undefined) => boolean;
  /** It costs nothing and has the same effect whoever does it, so a colleague's change counts as this one. */
  isAnybodys?: boolean;
  /** What `send` would have answered, by the traces that were found: one at least. */
  resultOf: (changed: Changed<Target>[]) => Result;
  /** Loads anew what else shows the change. */
  showAnew?: () => void;
}

/**
 * Changes listings, or buys something for them. When no good answer comes, the back end's records tell for each listing
 * whether it was done all the same. After every failure, listings and credits show how they stand by now.
 */
export const changeListings =
  <Target extends Pick<Listing, 'id'>, Result>(
    listings: Target[],
    {
      name,
      send,
      tracesIn,
      isAsChosen = () => true,
      isAnybodys,
      resultOf,
      showAnew: showElsewhere,
    }: Change<Target, Result>,
  ) =>
  async (dispatch: AppDispatch): Promise<Result> => {
    let records: (Listing | undefined)[] = [];
    const look = async () => {
      const answers = await Promise.all(listings.map(({ id }) => fetchListingsDetails(id)));
      records = answers.map(answer => (isMissing(answer) ? undefined : answer));
      return records.flatMap((record, index) => tracesIn(record).map(trace => ({ index, trace })));
    };
    const search = isAnybodys ? byAnybody(look) : newSince(look, ({ index }) => isAsChosen(records[index]));
    const showAnew = () => {
      records.forEach((record, index) => dispatch(showRecord(listings[index]!.id, record)));
      void dispatch(fetchDealerDetails());
      dispatch(refreshCreditConsumption(true));
      showElsewhere?.();
    };
    /** The back end may still be at work on those that a purchase without an answer has not reached yet. */
    const waitForTheOthers = () => {
      const mark = sessionMark();
      const find = async () =>
        (await search.findNew()).length < listings.length ? undefined : { result: undefined };
      void keepLooking({ find, showAnew }, () => mark === sessionMark());
    };

    try {
      return await sendOrFind({
        name: `${name} ${listings.map(({ id }) => id).join()}`,
        send,
        search,
        resultOf: found => {
          if (found.length < listings.length) waitForTheOthers();
          return resultOf(
            found.map(({ index, trace }) => ({ listing: listings[index]!, record: records[index], trace })),
          );
        },
        showAnew,
      });
    } catch (failure) {
      if (!isLate(failure)) showAnew();
      throw failure;
    }
  };

/** What an action has left out may have been changed by a colleague, or deleted. */
export const reloadLeftOut = (listings: Listing[], doneIds: number[]) => (dispatch: AppDispatch) => {
  const leftOut = listings.filter(({ legacy_id }) => !doneIds.some(id => `${id}` === `${legacy_id}`));
  if (leftOut.length) void dispatch(reloadListings(leftOut.map(({ id }) => id)));
};
