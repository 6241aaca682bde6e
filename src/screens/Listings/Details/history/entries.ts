import { dateShort, timeDaysDifference } from '#/core/format';
import { DAY, inEmirates } from '#/core/format/calendar';
import { translate } from '#/core/texts';
import { VAS_HISTORY_PRODUCTS, vasHistoryIconMapping } from '#/core/vocabulary';
import type { ProductHistoryEntry } from './productHistory';

export const productOf = ({ product }: ProductHistoryEntry) => product ?? VAS_HISTORY_PRODUCTS.COTD;

/** Without the running car of the day, which has a widget of its own, and products that this version does not know. */
export const shownEntries = (entries: ProductHistoryEntry[]) =>
  entries.filter(
    entry =>
      Object.hasOwn(vasHistoryIconMapping, productOf(entry)) &&
      !(entry.product === VAS_HISTORY_PRODUCTS.COTD && entry.active),
  );

/** When a product was applied, or runs. */
export function getDateText(entry: ProductHistoryEntry, product: string, now = new Date()) {
  if (product === VAS_HISTORY_PRODUCTS.COTD && entry.scheduled) {
    return getDateCotdText(entry.scheduled, now);
  }
  const { created_on, expiry_on } = entry;
  if (!created_on) return '';
  const isPeriod = product !== VAS_HISTORY_PRODUCTS.COTD && product !== VAS_HISTORY_PRODUCTS.REFRESH;
  return isPeriod && expiry_on
    ? translate('listing_product_history.active_from_to', {
        from_date: dateShort(created_on),
        to_date: dateShort(expiry_on),
      })
    : translate('listing_product_history.applied_on', { date: dateShort(created_on) });
}

/** A day counts as scheduled while its beginning is at least 24 hours ahead. */
function getDateCotdText(scheduled: string, now: Date) {
  const day = inEmirates(scheduled).format(DAY);
  const isAhead = timeDaysDifference(now, new Date(day)) < 0;
  return translate(isAhead ? 'listing_product_history.scheduled_on' : 'listing_product_history.active_on', {
    date: dateShort(day),
  });
}
