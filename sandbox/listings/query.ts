/*
 * Turns the address of a list request into a typed query, then filters, sorts and cuts the
 * listings by it. `readListingQuery` gives each absent parameter a default or null, and `matches`
 * takes null and empty values as "do not filter". `findListings` applies `matches` before it sorts
 * and pages, so its total counts all matches and not just the page. `facetsOf` stands apart from
 * queries and lists the ids that the make and model filters accept.
 */
import { DAY } from '../world/dates';
import type { StoredListing } from '../world/types';

/** What a list request asks for, as the address says it. */
export type ListingQuery = {
  search: string;
  makes: string[];
  models: string[];
  type: 'is_cotd' | 'is_premium' | 'is_featured' | 'is_standard' | null;
  rating: string | null;
  status: string | null;
  autoRenew: boolean | null;
  expiryInDays: number | null;
  sort: string;
  limit: number;
  offset: number;
};

/**
 * The order matters: if a request sets several of these to 1, the first one here wins and the
 * others are ignored.
 */
const TYPES = ['is_cotd', 'is_premium', 'is_featured', 'is_standard'] as const;

/**
 * Makes and models may be repeated or joined by commas: "make=1&make=2" and "make=1,2" both give
 * two ids. They stay text, which is why `matches` turns the listing's ids into text.
 */
export function readListingQuery(query: URLSearchParams): ListingQuery {
  // Three states: absent is null and does not filter, "1" asks for listings that renew themselves,
  // and any other value for those that do not.
  const flag = query.get('is_auto_renew_enabled');
  const days = query.get('expiry_in_days');
  return {
    search: query.get('search_string') ?? '',
    makes: query.getAll('make').flatMap(ids => ids.split(',')),
    models: query.getAll('model').flatMap(ids => ids.split(',')),
    type: TYPES.find(type => query.get(type) === '1') ?? null,
    rating: query.get('rating'),
    status: query.get('status'),
    autoRenew: flag === null ? null : flag === '1',
    expiryInDays: days === null ? null : Number(days),
    sort: query.get('sort_by') ?? 'updated_desc',
    limit: Number(query.get('limit') ?? 10),
    offset: Number(query.get('offset') ?? 0),
  };
}

const isType = {
  is_cotd: (listing: StoredListing) => listing.is_cotd_active || listing.is_cotd_booked,
  is_premium: (listing: StoredListing) => listing.is_premium,
  is_featured: (listing: StoredListing) => listing.is_featured,
  // A listing that is booked for a later day but not active still counts as standard, so it can
  // fit both this type and `is_cotd`.
  is_standard: (listing: StoredListing) =>
    !listing.is_premium && !listing.is_featured && !listing.is_cotd_active,
};

export function matches(listing: StoredListing, query: ListingQuery, now: number): boolean {
  const { search, makes, models, type, rating, status, autoRenew, expiryInDays } = query;
  return (
    holdsWords(listing, search) &&
    (makes.length === 0 || makes.includes(String(listing.makeId))) &&
    (models.length === 0 || models.includes(String(listing.modelId))) &&
    (!type || isType[type](listing)) &&
    (!rating || listing.rating === rating) &&
    (!status || listing.status === status) &&
    (autoRenew === null || listing.products_info.is_auto_renew === autoRenew) &&
    (expiryInDays === null || expiresWithin(listing, expiryInDays, now))
  );
}

/** Every word must be found somewhere: "patrol 2021" finds the Patrols of that year. */
function holdsWords(listing: StoredListing, search: string) {
  // An empty search splits into one empty word, which the filter drops, so it matches every
  // listing.
  const words = search.toLowerCase().split(/\s+/).filter(Boolean);
  if (words.length === 0) return true;
  const { title, make, model, trim, year, legacy_id } = listing;
  // Words are found as parts of this text, so "202" finds 2020 and 2021 alike, and a legacy id can
  // be searched too.
  const text = `${title} ${make} ${model} ${trim} ${year} ${legacy_id}`.toLowerCase();
  return words.every(word => text.includes(word));
}

/**
 * Only live listings that have not yet ended fit. With 3 days, one that has 72 hours left fits and
 * one with 73 does not.
 */
function expiresWithin({ expiry_date, status }: StoredListing, days: number, now: number) {
  const left = Date.parse(expiry_date) - now;
  return status === 'live' && left > 0 && left <= days * DAY;
}

const ORDERS: Record<string, (a: StoredListing, b: StoredListing) => number> = {
  // Dates are compared as text, which gives the order of time only while they share a format that
  // sorts that way.
  updated_desc: (a, b) => b.refreshed_at.localeCompare(a.refreshed_at),
  updated_asc: (a, b) => a.refreshed_at.localeCompare(b.refreshed_at),
  price_desc: (a, b) => b.price - a.price,
  price_asc: (a, b) => a.price - b.price,
};

export function findListings(listings: StoredListing[], query: ListingQuery, now: number) {
  // `filter` makes a new array, so sorting does not reorder the caller's listings. The sort is
  // stable: equal prices keep their order from one request to the next, and pages do not overlap.
  // An unknown sort falls back to the latest refresh first.
  const found = listings
    .filter(listing => matches(listing, query, now))
    .sort(ORDERS[query.sort] ?? ORDERS.updated_desc);
  // With 20 matches and a limit of 10, offset 0 gives 10 as next; offset 10 ends at 20, which is
  // not below the total, so next is null.
  const end = query.offset + query.limit;
  return { page: found.slice(query.offset, end), total: found.length, next: end < found.length ? end : null };
}

/** The makes and models that the dealer has. */
export function facetsOf(listings: StoredListing[]) {
  // Maps keyed by id keep each make and model once. Makes stay in the order in which they are
  // first met, while models are sorted by name below.
  const makes = new Map<number, { id: number; name: string; models: Map<number, string> }>();
  for (const { makeId, make, modelId, model } of listings) {
    if (!makes.has(makeId)) makes.set(makeId, { id: makeId, name: make, models: new Map() });
    makes.get(makeId)!.models.set(modelId, model);
  }
  return [...makes.values()].map(({ models, ...make }) => ({
    ...make,
    model: [...models].map(([id, name]) => ({ id, name })).sort((a, b) => a.name.localeCompare(b.name)),
  }));
}
