import type { Page, PageSource } from '@sellvane/platform/lists/paging';
import { entriesWith, hasFields, type Received } from '@sellvane/platform/requests/received';
import { CREDITS_CONSUMPTION_HISTORY } from '#/core/addresses';
import { answerWith, read } from '#/core/client';
import { CreditsConsumptionDateFormat, getConsumptionStartAndEndDate } from '#/core/format';
import { generateUrlWithParams } from '#/core/utilities';
import type { Listing } from '#/features/listings';
import { toListing } from '#/features/listings';

export interface CreditConsumptionEntry {
  created?: string;
  product_slug?: string;
  action?: string;
  metadata?: { count?: number | string; price_from?: number | string; price_to?: number | string };
  total_amount?: number;
  listing?: Listing;
}

/** The back end gives entries no id. Their place in the history serves as one. */
export type HistoryRow = CreditConsumptionEntry & { place: number };

/** The object id of one listing, or null for the whole account. */
type Whose = string | null;

interface Cursor {
  /** The pages that are known to follow: the rest of a month, and the months before it. */
  addresses: string[];
  loaded: number;
}

/** Narrows an address to one listing; for the whole account it asks to name each entry's listing. */
export const handleUrlChange = (objectId: Whose, address: string) =>
  generateUrlWithParams(
    address,
    objectId ? { listing_id: objectId.split(':').slice(-2).join('-') } : { include_listing_info: true },
  );

/** This month up to now, and the whole month before. Both are settled at once: a month may end between two pages. */
function firstCursor(objectId: Whose): Cursor {
  const addresses = [0, 1].map(monthsBack => {
    const { startDate, endDate } = getConsumptionStartAndEndDate(monthsBack);
    const from_date = CreditsConsumptionDateFormat(startDate, 'start');
    const to_date = CreditsConsumptionDateFormat(endDate, monthsBack === 0 ? '' : 'end');
    return handleUrlChange(
      objectId,
      generateUrlWithParams(CREDITS_CONSUMPTION_HISTORY, { from_date, to_date }),
    );
  });
  return { addresses, loaded: 0 };
}

const toRow = ({ listing, ...entry }: Received<CreditConsumptionEntry>, place: number): HistoryRow => ({
  ...entry,
  place,
  listing: hasFields(listing, 'id', 'legacy_id') ? toListing(listing) : undefined,
});

/** The next page that holds entries. Only the end of the history comes without any. */
export async function fetchCreditsConsumptionHistory(
  objectId: Whose,
  cursor?: Cursor,
  signal?: AbortSignal,
): Promise<Page<HistoryRow, Cursor>> {
  const {
    addresses: [address = '', ...later],
    loaded,
  } = cursor ?? firstCursor(objectId);
  const answer = await read<{ result: CreditConsumptionEntry[]; next: string }>(address, signal);
  const page = answerWith(answer, 'result');

  const rows = entriesWith(page.result).map((entry, index) => toRow(entry, loaded + index));
  const addresses = page.next ? [page.next, ...later] : later;
  const next = addresses.length > 0 ? { addresses, loaded: loaded + rows.length } : undefined;
  return rows.length === 0 && next ? fetchCreditsConsumptionHistory(objectId, next, signal) : { rows, next };
}

export const historySource: PageSource<HistoryRow, Whose, Cursor> = {
  fetchPage: fetchCreditsConsumptionHistory,
  keyOf: ({ place }) => place,
};
