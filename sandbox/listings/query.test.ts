/*
 * Runs list queries and facets against 400 generated listings and checks the results. Each query
 * is written as URL text and goes through `find`, so parsing, filtering, sorting and paging are
 * tested together. The seed and `now` are fixed, and the tests share one list that they only read.
 */
import { DAY } from '../world/dates';
import { makeListings } from '../world/listings';
import { facetsOf, findListings, readListingQuery } from './query';

const now = Date.UTC(2026, 2, 10, 9);
const listings = makeListings({
  seed: 1,
  count: 400,
  now,
  firstLegacyId: 1000,
  automaticProducts: true,
});
const find = (query: string) => findListings(listings, readListingQuery(new URLSearchParams(query)), now);

test('the facets offer every make and model once, and each leads to its own listings', () => {
  const facets = facetsOf(listings);
  const byMake = facets.map(({ id }) => find(`make=${id}`).total);
  const byModel = facets.flatMap(({ model }) => model.map(({ id }) => find(`model=${id}`).total));
  for (const totals of [byMake, byModel]) {
    expect(Math.min(...totals)).toBeGreaterThan(0);
    // A listing that no facet reaches, or that two of them reach, would shift this sum away from
    // 400.
    expect(totals.reduce((sum, total) => sum + total)).toBe(listings.length);
  }
  const [first, second] = facets.map(({ id }) => id);
  // Repeated makes widen the result: a listing needs to fit one of them, not both.
  expect(find(`make=${first}&make=${second}`).total).toBe(byMake[0]! + byMake[1]!);
});

test('pages join up without a gap, and the last one has no next', () => {
  const pages = [];
  let offset: number | null = 0;
  while (offset !== null) {
    const { page, next }: ReturnType<typeof find> = find(
      `status=live&sort_by=price_asc&limit=10&offset=${offset}`,
    );
    pages.push(page);
    offset = next;
  }
  const rows = pages.flat();
  // Counting distinct ids shows both faults at once: a row repeated on two pages or one skipped
  // between them leaves fewer ids than the total.
  expect(new Set(rows.map(({ id }) => id)).size).toBe(find('status=live').total);
  expect(pages.slice(0, -1).every(page => page.length === 10)).toBe(true);
  expect(rows.map(({ price }) => price)).toEqual(rows.map(({ price }) => price).sort((a, b) => a - b));
});

test.each([
  ['is_premium=1', ({ is_premium }) => is_premium],
  ['is_standard=1&status=live', ({ is_premium, is_featured }) => !is_premium && !is_featured],
  ['rating=is_low_performing', ({ rating }) => rating === 'is_low_performing'],
  ['is_auto_renew_enabled=0', ({ products_info }) => !products_info.is_auto_renew],
  ['expiry_in_days=3', ({ expiry_date }) => Date.parse(expiry_date) <= now + 3 * DAY],
  ['search_string=PATROL%20nissan', ({ model }) => model === 'Patrol'],
] satisfies [string, (listing: (typeof listings)[number]) => boolean][])('%s', (query, fits) => {
  // The limit lies above the 400 listings, so one page holds every match and no misfit can hide on
  // a later one.
  const { page, total } = find(`${query}&limit=1000`);
  // With no match at all, the last check would pass without having tested anything.
  expect(total).toBeGreaterThan(0);
  expect(total).toBeLessThan(listings.length);
  expect(page.filter(listing => !fits(listing))).toEqual([]);
});
