import type { ChangeKind, Made, Trace } from '@sellvane/platform/requests/changes';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { change } from '#/core/client';
import type { AppDispatch } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import {
  fetchListingsDetails,
  isMissing,
  type Listing,
  LISTING_STATUS,
  type ProductsInfo,
  reloadListings,
} from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';
import type { Booking } from './cotd/cotdApi';
import { EXPIRY } from './patches';
import { AUTOMATIC, type AutomaticProduct, type Boost, BOOST_WORDS } from './products';

interface ListingTrace extends Trace {
  /** None once the listing is deleted. */
  record: Listing | undefined;
}

/** What is done to listings, each named by its id. */
export interface ListingChange<Chosen = unknown, Result = unknown> extends ChangeKind<
  Chosen,
  ListingTrace,
  Result
> {
  /** The text that says that it was done. */
  success(chosen: Chosen): TextKey;
}

async function fetchRecord(listingId: string): Promise<Listing | undefined> {
  const answer = await fetchListingsDetails(listingId);
  return isMissing(answer) ? undefined : answer;
}

/** Reads in a listing's record whether an action was done. What can be done again is known by its date. */
const lookFor =
  (idIn: (record: Listing | undefined) => string | false | undefined) => async (listingId: string) => {
    const record = await fetchRecord(listingId);
    const id = idIn(record);
    return id ? [{ id, record }] : [];
  };

/** Whether a product applies itself again. With a credit package none does, and nobody has chosen. */
export interface Purchase {
  isAutomatic?: boolean;
}

const isAutomatic = (product: AutomaticProduct, { record }: ListingTrace) =>
  Boolean(record?.products_info?.[AUTOMATIC[product].flag]);

const isChosenSo = (product: AutomaticProduct) => (trace: ListingTrace, chosen: Purchase) =>
  chosen.isAutomatic === undefined || chosen.isAutomatic === isAutomatic(product, trace);

export interface Boosted {
  /** The legacy ids of the listings that got the product. */
  doneIds: number[];
  /** When it ends, or is applied again. */
  product_expiry?: string;
}

const boosting = (
  product: Boost,
  dateIn: (record: Listing) => string | false | undefined,
): ListingChange<Purchase, Boosted> => ({
  name: product,
  look: lookFor(record => record && dateIn(record)),
  isAsChosen: isChosenSo(product),
  resultOf: found => ({
    doneIds: found.flatMap(({ record }) => record?.legacy_id ?? []),
    product_expiry: found[0]?.record?.products_info?.[EXPIRY[product]] ?? undefined,
  }),
  success: () => `listing_${BOOST_WORDS[product]}_success`,
  mustBeNew: true,
  isSlow: true,
});

export const boostings = {
  premium: boosting(
    'premium',
    ({ is_premium, products_info }) => is_premium && (products_info?.premium_expires_on || 'premium'),
  ),
  featured: boosting(
    'featured',
    ({ is_featured, products_info }) => is_featured && (products_info?.featured_expires_on || 'featured'),
  ),
  refresh: boosting(
    'refresh',
    ({ status, refreshed_at }) => status === LISTING_STATUS.LIVE && (refreshed_at || 'refreshed'),
  ),
};

/** Known by the listing, not by the days: who tries again with others learns first whether the earlier ones were booked. */
export const bookingDays: ListingChange<{ days: string[] }, Booking> = {
  name: 'cotd',
  async look(listingId) {
    const record = await fetchRecord(listingId);
    return (record?.cotd_booked_slots ?? []).map(day => ({ id: day, record }));
  },
  isAsChosen: ({ id }, { days }) => days.includes(`${id}`),
  resultOf(found, { days }) {
    const takenDays = days.filter(day => found.every(({ id }) => id !== day));
    // Those that the listing has had before are its own agency's.
    const isBySameAgency = takenDays.every(day => found[0]?.record?.cotd_booked_slots?.includes(day));
    return takenDays.length ? { kind: 'partlyTaken', takenDays, isBySameAgency } : { kind: 'booked' };
  },
  success: () => 'booked_cotd_successfully',
  mustBeNew: true,
  isSlow: true,
};

/** Puts a paused listing back on sale, which has its price. */
export const activating: ListingChange<Purchase, ProductsInfo | undefined> = {
  name: 'activate',
  look: lookFor(record => record?.status === LISTING_STATUS.LIVE && 'live'),
  isAsChosen: isChosenSo('renew'),
  resultOf: ([found]) => found?.record?.products_info,
  success: () => 'activate_listing_success_msg',
  mustBeNew: true,
  isSlow: true,
};

export const pausing: ListingChange<void, void> = {
  name: 'pause',
  look: lookFor(record => record?.status === LISTING_STATUS.PAUSED && 'paused'),
  success: () => 'deactivate_listing_success_msg',
  isRepeatable: true,
};

export const deleting: ListingChange<void, void> = {
  name: 'delete',
  look: lookFor(record => !record && 'deleted'),
  success: () => 'listing_delete_success',
  isRepeatable: true,
};

interface Switch {
  isOn: boolean;
}

/** Lets a product apply itself from now on, or no more. Resolves with when it does so next. */
const switching = (product: AutomaticProduct): ListingChange<Switch, string | undefined> => ({
  name: `switch ${product}`,
  look: lookFor(record => record && 'there'),
  isAsChosen: (trace, { isOn }) => isAutomatic(product, trace) === isOn,
  resultOf: ([found]) => found?.record?.products_info?.[AUTOMATIC[product].next] ?? undefined,
  success: ({ isOn }) => `listing_${wordOfSwitch(product, isOn)}_success`,
  isRepeatable: true,
});

export const switchings = {
  premium: switching('premium'),
  featured: switching('featured'),
  refresh: switching('refresh'),
  renew: switching('renew'),
};

/** The word for a switch in the keys of its texts. */
export function wordOfSwitch(product: AutomaticProduct, isOn: boolean) {
  if (product === 'renew') return isOn ? 'autorenew' : 'disable_autorenew';
  return isOn ? 'auto_apply' : 'auto_apply_disable';
}

/** Shows what a purchase, or any other change, has moved: the credits, their history, and the listings as they are now. */
export const showChange =
  (listingIds: string[] = []) =>
  (dispatch: AppDispatch) => {
    void dispatch(fetchDealerDetails());
    dispatch(refreshCreditConsumption(true));
    if (listingIds.length) void dispatch(reloadListings(listingIds));
  };

/** Sends a change of listings. After a failure too, everything shows how it stands by now. */
export const changeListings =
  <Chosen, Result>(
    kind: ListingChange<Chosen, Result>,
    listings: Pick<Listing, 'id'>[],
    chosen: Chosen,
    send: () => Promise<Result>,
  ) =>
  async (dispatch: AppDispatch): Promise<Made<Result, Chosen>> => {
    const ids = listings.map(({ id }) => id);
    return change(kind, chosen, send, ids).catch((failure: unknown) => {
      if (!isLate(failure)) dispatch(showChange(ids));
      throw failure;
    });
  };
