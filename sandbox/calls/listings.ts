import { type CallRequest } from '../http/request';
import { refuse, route } from '../http/route';
import { facetsOf, findListings, readListingQuery } from '../listings/query';
import type { World } from '../world';
import type { Listing, StoredListing } from '../world/types';
import { dealerOf } from './signedIn';

/** A listing as it is sent: without what only the back end knows, with whole addresses. */
export function sentListing(
  { makeId: _make, modelId: _model, rating: _rating, ...listing }: StoredListing,
  origin: string,
): Listing {
  const whole = (path: string) => path && origin + path;
  return {
    ...listing,
    thumbnail: whole(listing.thumbnail),
    listing_url: whole(listing.listing_url),
    edit_url: whole(listing.edit_url),
  };
}

function listPage(request: CallRequest, world: World) {
  const { page, total, next } = findListings(
    dealerOf(request, world).listings.filter(({ status }) => status !== 'deleted' && status !== 'archived'),
    readListingQuery(request.query),
    Date.now(),
  );
  return {
    listings: page.map(listing => sentListing(listing, request.origin)),
    _meta: { next: next === null ? '' : nextAddress(request, next), total_count: total },
  };
}

/** The asked address once more, its other parameters as they stood. */
function nextAddress({ origin, path, query }: CallRequest, offset: number) {
  const following = new URLSearchParams(query);
  following.delete('offset');
  following.append('offset', String(offset));
  return `${origin}${path}?${following}`;
}

function details(request: CallRequest & { params: { id: string } }, world: World) {
  const listing = dealerOf(request, world).listings.find(({ id }) => id === request.params.id);
  if (!listing || listing.status === 'deleted') return refuse(404, { detail: 'Not found' });
  return sentListing(listing, request.origin);
}

const facets = (request: CallRequest, world: World) => ({
  make: facetsOf(dealerOf(request, world).listings),
});

export const listingCalls = [
  route('GET', '/dealer/v2/listing/', listPage),
  route('GET', '/dealer/v3/listing/', listPage),
  route('GET', '/rental/v1/listing/', listPage),
  route('GET', '/dealer/v1/listing/facet/', facets),
  route('GET', '/rental/v1/listing/facet/', facets),
  route('GET', '/dealer/v2/listing/{id}/details/', details),
  route('GET', '/rental/v1/listing/{id}/', details),
];
