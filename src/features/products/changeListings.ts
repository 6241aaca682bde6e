import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import type { AppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { type Listing, reloadListings, updateListing } from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';

/** A listing as the dealer saw it before the change. */
type Target = Pick<Listing, 'id'> & Partial<Listing>;

/** Whether a listing's record shows that a change was made. There is no record once the listing is deleted. */
export type IsDone = (record: Target | undefined) => boolean;

type Records = (Listing | undefined)[];

interface Change<Result> {
  send: () => Promise<Result>;
  isDone: IsDone;
  /** What `send` would have answered. */
  resultOf: (records: Records) => Result;
}

/** Back ends have finished purchases long after the app had stopped waiting for the answer. */
const LOOK_AGAIN_AFTER = [5_000, 15_000, 40_000];

/**
 * Changes listings, or buys something for them. When no good answer comes, the back end's records tell whether it was
 * done all the same. Without any answer the app looks again for a while: a purchase that is late shows by itself.
 */
export const changeListings =
  <Result>(listings: Target[], { send, isDone, resultOf }: Change<Result>) =>
  async (dispatch: AppDispatch): Promise<Result> => {
    const ids = listings.map(({ id }) => id);
    const areDone = (records: Records) =>
      records.every((record, index) => isDone(record) && !isDone(listings[index]));

    /** Shows what the back end says of the listings by now. Resolves with their records once they show the change. */
    const look = async () => {
      const records = await dispatch(reloadListings(ids));
      return records && areDone(records) ? records : undefined;
    };
    const lookAgain = async () => {
      const mark = sessionMark();
      for (const pause of LOOK_AGAIN_AFTER) {
        await new Promise(goOn => setTimeout(goOn, pause));
        if (mark !== sessionMark()) return;
        const records = await look();
        if (!records) continue;
        listings.forEach(
          (listing, index) =>
            records[index] || dispatch(updateListing({ operation: 'deleted', listing: { id: listing.id } })),
        );
        void dispatch(fetchDealerDetails());
        dispatch(refreshCreditConsumption(true));
        return;
      }
    };

    try {
      const { result } = await sendOrFind(
        async () => ({ result: await send() }),
        async () => {
          const records = await look();
          return records && { result: resultOf(records) };
        },
      );
      return result;
    } catch (failure) {
      if (isUnanswered(failure)) void lookAgain();
      throw failure;
    }
  };
