import { getBaseUrl, getNextPageUrl, LISTING_DETAILS_API_URL_V2 } from '#/core/addresses';
import { answerWith, fetchNext, isFailedAnswer, RefusedError } from '#/core/client';
import type { Listing, ListingsPage, MissingListing } from './listing';

export async function fetchListingsPage(url: string) {
  return answerWith(await fetchNext<ListingsPage>(url), 'listings');
}

/** The back end's own address of a next page, on the origin that this app talks to. */
export async function fetchNextListingsPage(nextUrl: string) {
  return fetchListingsPage(await getNextPageUrl(nextUrl));
}

const NOT_FOUND = 'Not found';

/** Tells a listing from the answer that it no longer exists. */
export const isMissing = (answer: Listing | MissingListing | null): answer is MissingListing =>
  answer !== null && 'detail' in answer && answer.detail === NOT_FOUND;

/** One listing, or the word that it no longer exists. */
export async function fetchListingsDetails(id: string): Promise<Listing | MissingListing> {
  const answer = await fetchNext<Listing>(await getBaseUrl(LISTING_DETAILS_API_URL_V2(id)));
  if (isFailedAnswer(answer)) {
    if (answer?.detail === NOT_FOUND) return { detail: NOT_FOUND };
    throw new RefusedError(answer);
  }
  return answerWith(answer, 'id');
}
