import { fromServer } from '#/core/format/calendar';
import { fetchListingsDetails, isMissing, type Listing, LISTING_STATUS } from '#/features/listings';
import { AUTOMATIC, type AutomaticProduct, type Boost } from '#/features/products/products';
import type { PurchaseKind } from './createPurchases';

interface Rules<Chosen> {
  /** What a record says of earlier purchases. It goes along with the new one. */
  noteOf: (listing: Listing) => string;
  /** Whether a record shows a purchase that it did not show when the note was taken. */
  shows: (record: Listing, note: string, chosen: Chosen) => boolean;
}

/** Something that is bought for listings, each named by its id. Their records show it. */
const forListings = <Chosen>(rules: Rules<Chosen>): PurchaseKind<Chosen> & Rules<Chosen> => ({
  ...rules,
  async isMade(id, { notes, chosen }, signal) {
    const record = await fetchListingsDetails(id, signal);
    return !isMissing(record) && rules.shows(record, notes[id]!, chosen);
  },
});

/** Whether a product applies itself again. With a credit package none does, and nobody has chosen. */
export interface AutomaticChoice {
  isAutomatic?: boolean;
}

/** What a colleague has bought meanwhile, and has chosen otherwise, is another purchase. */
const isAsChosen = (
  product: AutomaticProduct,
  { products_info }: Listing,
  { isAutomatic }: AutomaticChoice,
) => isAutomatic === undefined || isAutomatic === Boolean(products_info?.[AUTOMATIC[product].flag]);

/** Stands for a date that a record leaves out. It is later than none. */
const UNDATED = 'undated';

/** `dateIn` finds the date that each purchase moves on, and nothing in a record without the product. */
const boosting = (product: Boost, dateIn: (listing: Listing) => string | false | undefined) =>
  forListings<AutomaticChoice>({
    noteOf: listing => dateIn(listing) || '',
    shows(record, note, chosen) {
      const date = dateIn(record);
      if (!date || !isAsChosen(product, record, chosen)) return false;
      return !note || fromServer(date).isAfter(fromServer(note));
    },
  });

export const listingPurchases = {
  premium: boosting(
    'premium',
    ({ is_premium, products_info }) => is_premium && (products_info?.premium_expires_on || UNDATED),
  ),
  featured: boosting(
    'featured',
    ({ is_featured, products_info }) => is_featured && (products_info?.featured_expires_on || UNDATED),
  ),
  refresh: boosting('refresh', ({ refreshed_at }) => refreshed_at),

  /** Puts a paused listing back on sale, which has its price. */
  activation: forListings<AutomaticChoice>({
    noteOf: () => '',
    shows: (record, _, chosen) =>
      record.status === LISTING_STATUS.LIVE && isAsChosen('renew', record, chosen),
  }),

  /** The days were free when they were chosen. */
  carOfTheDay: forListings<{ days: string[] }>({
    noteOf: () => '',
    shows: ({ cotd_booked_slots = [] }, _, { days }) => days.every(day => cotd_booked_slots.includes(day)),
  }),
};
