import { sendOrFind } from '#/core/client';
import { getDateFormatted } from '#/core/format';
import { useAppDispatch } from '#/core/state/hooks';
import { type TextKey, translate } from '#/core/texts';
import {
  fetchListingsDetails,
  isMissing,
  type Listing,
  LISTING_STATUS,
  patchListings,
  reloadListings,
  updateListing,
} from '#/features/listings';
import { type AutomaticChoice, buy, listingPurchases } from '#/features/purchases';
import { changeApplyProductMessage, type OpsOutcome, succeeded } from './outcome';
import { boosted, boostedWithOnePackage, paused, switched, unpaused } from './patches';
import { AUTOMATIC, type AutomaticProduct, type Boost, BOOST_WORDS, wordOfSwitch } from './products';
import { showAfterFailure, showChange } from './showChange';
import { useMayLackRight } from './useMayLackRight';

interface Boosted {
  /** The legacy ids of the listings that got the product. */
  doneIds: number[];
  /** When it ends, or is applied again. */
  product_expiry?: string;
}

/** Is called with the legacy ids of the listings for which an action was done, before the store shows it. */
export type OnConfirmed = (doneIds: number[]) => void;

/** Their records show what was bought for them before. */
const notesOn = (kind: keyof typeof listingPurchases, listings: Listing[]) =>
  Object.fromEntries(listings.map(listing => [listing.id, listingPurchases[kind].noteOf(listing)]));

const idsOf = (listings: Listing[]) => listings.map(({ id }) => id);

const tellSuccess = (text: TextKey) => succeeded(translate(text));

/**
 * What is done to listings, once the dealer has confirmed it: sent once, shown everywhere, and resolved with what to tell.
 * The two kinds of package differ in how they ask, and in the requests that they hand over.
 */
export function useListingChanges() {
  const dispatch = useAppDispatch();
  const mayLackRight = useMayLackRight();

  const settled = <Result>(listings: Listing[], change: Promise<Result>) =>
    change.catch((failure: unknown) => {
      dispatch(showAfterFailure(failure, idsOf(listings)));
      return mayLackRight(failure);
    });

  const show = ({ id, legacy_id }: Listing, change: Partial<Listing>) => {
    dispatch(patchListings({ legacyIds: [legacy_id], patch: change }));
    dispatch(showChange([id]));
    // With the status the dates change, which only the back end knows.
    if (change.status) void dispatch(reloadListings([id], change.status));
  };

  return {
    async boost(
      product: Boost,
      listings: Listing[],
      chosen: AutomaticChoice,
      send: () => Promise<Boosted>,
      onConfirmed: OnConfirmed,
    ): Promise<OpsOutcome> {
      const purchase = buy(product, chosen, notesOn(product, listings), send);
      const { answer, things, chosen: made, isEarlier, isVague } = await settled(listings, purchase);
      const bought = listings.filter(({ id }) => things.includes(id)).map(({ legacy_id }) => legacy_id);
      const { doneIds, product_expiry } = answer ?? { doneIds: bought };
      onConfirmed(doneIds);
      const change =
        made.isAutomatic === undefined
          ? boosted(product)
          : boostedWithOnePackage(product, made.isAutomatic, product_expiry);
      if (!isVague) dispatch(patchListings({ legacyIds: doneIds, patch: change }));
      // What was left out may have been changed by a colleague, or deleted. And only an answer tells the dates.
      const unclear = listings.filter(({ legacy_id }) => !answer || !doneIds.includes(legacy_id));
      dispatch(showChange(idsOf(listings), idsOf(unclear)));

      if (!isEarlier && !isVague) return changeApplyProductMessage(product, doneIds.length, listings.length);
      const text = translate(isEarlier ? 'first_try_holds' : `listing_${BOOST_WORDS[product]}_success`);
      return succeeded(isVague ? `${text} ${translate('some_left_out')}` : text);
    },

    /** A listing that is published again gets new dates, which only the back end knows. */
    async activate(
      listing: Listing,
      chosen: AutomaticChoice,
      send: () => Promise<Listing['products_info']>,
      onPublished: OnConfirmed,
    ): Promise<OpsOutcome> {
      const purchase = buy('activation', chosen, notesOn('activation', [listing]), send);
      const { answer: products_info, isEarlier } = await settled([listing], purchase);
      onPublished([listing.legacy_id]);
      show(listing, { ...unpaused, refreshed_at: getDateFormatted(), products_info });
      return tellSuccess(isEarlier ? 'first_try_holds' : 'activate_listing_success_msg');
    },

    async pause(listing: Listing, send: () => Promise<unknown>, onPaused: OnConfirmed): Promise<OpsOutcome> {
      const isPaused = async () => {
        const record = await fetchListingsDetails(listing.id);
        return !isMissing(record) && record.status === LISTING_STATUS.PAUSED;
      };
      await settled([listing], sendOrFind(send, isPaused));
      onPaused([listing.legacy_id]);
      show(listing, paused);
      return tellSuccess('deactivate_listing_success_msg');
    },

    async remove(
      listing: Listing,
      send: () => Promise<unknown>,
      onDeleted: OnConfirmed,
    ): Promise<OpsOutcome> {
      const isGone = async () => isMissing(await fetchListingsDetails(listing.id));
      await settled([listing], sendOrFind(send, isGone));
      onDeleted([listing.legacy_id]);
      dispatch(updateListing({ operation: 'deleted', listing }));
      dispatch(showChange([listing.id]));
      return tellSuccess('listing_delete_success');
    },

    /** Lets a product apply itself again, or no more. `send` resolves with when it does so next. */
    async switchAutomatic(
      product: AutomaticProduct,
      listing: Listing,
      isOn: boolean,
      send: () => Promise<string | undefined>,
      onSwitched: () => void,
    ): Promise<OpsOutcome> {
      const { flag, next } = AUTOMATIC[product];
      const isSwitched = async () => {
        const record = await fetchListingsDetails(listing.id);
        if (isMissing(record) || Boolean(record.products_info?.[flag]) !== isOn) return false;
        return { nextTime: record.products_info?.[next] ?? undefined };
      };
      const change = sendOrFind(async () => ({ nextTime: await send() }), isSwitched);
      const { nextTime } = await settled([listing], change);
      onSwitched();
      show(listing, switched(product, isOn, nextTime));
      return tellSuccess(`listing_${wordOfSwitch(product, isOn)}_success`);
    },
  };
}
