import { vasHistoryIconMapping, VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { ProductHistoryEntry } from '#/features/listings/productHistory';

export const productOf = ({ product }: ProductHistoryEntry) => product ?? VAS_HISTORY_PRODUCTS.COTD;

/** Without the running car of the day, which has a widget of its own, and products that this version does not know. */
export const shownEntries = (entries: ProductHistoryEntry[]) =>
  entries.filter(
    entry =>
      Object.hasOwn(vasHistoryIconMapping, productOf(entry)) &&
      !(entry.product === VAS_HISTORY_PRODUCTS.COTD && entry.active),
  );
