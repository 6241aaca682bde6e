/*
 * Reads the dealer's listings and prepares them for sending: pages, facets, single listings, their
 * visibility and their product history. The list calls start from currentListings and the single
 * ones from listingOf, and both look only among the signed-in dealer's own. What sends a listing
 * passes through sentListing, which works on copies, so the stored ones stay as they are. The
 * leads' calls use nextAddress too, so a change to it affects their paging as well.
 */
import { refuse } from '../http/answer';
import { type CallRequest, languageOf } from '../http/request';
import { route } from '../http/route';
import { facetsOf, findListings, readListingQuery } from '../listings/query';
import { productHistoryOf, RATING_TEXTS, visibilityOf } from '../listings/visibility';
import type { World } from '../world';
import type { StoredListing } from '../world/types';
import { dealerOf } from './signedIn';

const ARABIC_UNITS: Record<string, string> = { day: 'يوم', week: 'أسبوع', month: 'شهر' };

/** A listing as it is sent: with whole addresses, and without what only the back end knows. */
export function sentListing(stored: StoredListing, request: CallRequest) {
  // The first three are named only to keep them out of the rest. The rating is taken out too, and
  // comes back below as a text in the caller's language.
  const { makeId: _make, modelId: _model, can_be_cotd: _free, rating, ...listing } = stored;
  // An empty path stays empty instead of turning into the bare origin.
  const whole = (path: string) => path && request.origin + path;
  // Undefined for a listing without rental details, which then gets no such key below. A unit
  // missing from the Arabic table is sent as it is stored.
  const prices = listing.rental_details?.details.map(price =>
    languageOf(request) === 'ar' ? { ...price, unit: ARABIC_UNITS[price.unit] ?? price.unit } : price,
  );
  return {
    ...listing,
    thumbnail: whole(listing.thumbnail),
    listing_url: whole(listing.listing_url),
    edit_url: whole(listing.edit_url),
    ...(prices ? { rental_details: { details: prices } } : {}),
    ...(rating ? { visibilityData: { rating: RATING_TEXTS[rating][languageOf(request)] } } : {}),
  };
}

/** The listings that the dealer can still do something with. */
export const currentListings = (request: CallRequest, world: World) =>
  dealerOf(request, world).listings.filter(({ status }) => status !== 'deleted' && status !== 'archived');

function listPage(request: CallRequest, world: World) {
  const query = readListingQuery(request.query);
  const { page, total, next } = findListings(currentListings(request, world), query, Date.now());
  // The comparison is with null, not with any falsy value, as null is the one sign that no page
  // follows.
  return {
    listings: page.map(listing => sentListing(listing, request)),
    _meta: { next: next === null ? '' : nextAddress(request, next), total_count: total },
  };
}

/** The asked address once more, its other parameters as they stood. */
export function nextAddress({ origin, path, query }: CallRequest, offset: number) {
  const following = new URLSearchParams(query);
  // The old offset has to go first: if it stayed, a reader taking the first value would serve the
  // same page again. For offset 20, 'limit=10&offset=10&make=kia&make=nissan' becomes
  // 'limit=10&make=kia&make=nissan&offset=20'. Repeated parameters survive, and the request's own
  // query is untouched because following is a copy.
  following.delete('offset');
  following.append('offset', String(offset));
  return `${origin}${path}?${following}`;
}

type ListingRequest = CallRequest & { params: { id: string } };

export function listingOf(request: ListingRequest, world: World) {
  // An archived listing is still found here, although currentListings leaves it out. A deleted one
  // and one of another dealer get the same 404.
  const listing = dealerOf(request, world).listings.find(({ id }) => id === request.params.id);
  if (!listing || listing.status === 'deleted') throw refuse(404, { detail: 'Not found' });
  return listing;
}

const details = (request: ListingRequest, world: World) => sentListing(listingOf(request, world), request);

const facets = (request: CallRequest, world: World) => ({ make: facetsOf(currentListings(request, world)) });

export const listingCalls = [
  route('GET', '/dealer/v2/listing/', listPage),
  route('GET', '/dealer/v3/listing/', listPage),
  route('GET', '/rental/v1/listing/', listPage),
  route('GET', '/dealer/v1/listing/facet/', facets),
  route('GET', '/rental/v1/listing/facet/', facets),
  route('GET', '/dealer/v2/listing/{id}/details/', details),
  route('GET', '/rental/v1/listing/{id}/', details),
  route('GET', '/dealer/v1/listing/{id}/visibility/', (request, world) =>
    visibilityOf(listingOf(request, world), languageOf(request)),
  ),
  route('GET', '/dealer/v1/listing/{id}/vas-history/', (request, world) =>
    productHistoryOf(listingOf(request, world), Date.now()),
  ),
];
