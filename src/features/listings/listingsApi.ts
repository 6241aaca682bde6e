import type { Page } from '@sellvane/platform/lists/paging';
import { number } from '@sellvane/platform/readers';
import { entriesWith, orNone, type Received, type With } from '@sellvane/platform/requests/received';
import type { RequestError } from '@sellvane/platform/requests/RequestError';
import { LISTING_DETAILS_API_URL_V2 } from '#/core/addresses';
import { answerWith, bodyOfRefusal, mayLackRight, read, STATUS_CODES } from '#/core/client';
import { PAGE_SIZE } from './filters';
import type { Listing, MissingListing } from './listing';

interface ListingsAnswer {
  listings: Listing[];
  _meta: { next: string; total_count: number };
}

export const toListing = ({
  rental_details,
  ...listing
}: With<Received<Listing>, 'id' | 'legacy_id'>): Listing => ({
  ...listing,
  ...(rental_details && {
    rental_details: { details: entriesWith(rental_details.details, 'rental_type', 'rental_price', 'unit') },
  }),
});

/** The first page at `url`, or the one that the back end has named as `next`. */
export async function fetchListingsPage(
  url: string,
  next: string | undefined,
  signal: AbortSignal | undefined,
): Promise<Page<Listing, string>> {
  const answer = await read<ListingsAnswer>(next ?? url, signal);
  const { _meta: meta = {} } = answer;
  const total = number(meta.total_count);
  const { listings } = answerWith({ ...answer, listings: orNone(answer.listings, total) }, 'listings');
  return {
    rows: entriesWith(listings, 'id', 'legacy_id').map(toListing),
    // A page that is not full was the last one.
    next: (listings.length >= PAGE_SIZE && meta.next) || undefined,
    // A list that a quick filter narrows keeps the count of the whole until its last page.
    totalCount: meta.next?.includes('&rating=') ? undefined : total,
    countedRows: total,
  };
}

const NOT_FOUND = 'Not found';

/** Tells a listing from the answer that it no longer exists. */
export const isMissing = (answer: Listing | MissingListing | null): answer is MissingListing =>
  answer !== null && 'detail' in answer && answer.detail === NOT_FOUND;

/** One listing, or the word that it no longer exists. */
export async function fetchListingsDetails(
  id: string,
  signal?: AbortSignal,
): Promise<Listing | MissingListing> {
  try {
    const answer = await read<Listing>(LISTING_DETAILS_API_URL_V2(id), signal).catch(mayLackRight);
    return toListing(answerWith(answer, 'id', 'legacy_id'));
  } catch (failure) {
    const { detail } = Object(bodyOfRefusal(failure));
    // The text comes in the user's language. A gateway's own answer with this status has none.
    const isGone =
      detail === NOT_FOUND || (detail && (failure as RequestError).status === STATUS_CODES.NOT_FOUND);
    if (isGone) return { detail: NOT_FOUND };
    throw failure;
  }
}
