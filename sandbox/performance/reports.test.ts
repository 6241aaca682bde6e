import { makeListings } from '../world/listings';
import { daysBetween, sumOf } from './figures';
import { leaderboardOf, performanceOf } from './reports';

const now = Date.UTC(2026, 2, 10, 9);
const listings = makeListings({ seed: 1, count: 60, now, firstLegacyId: 1000, automaticProducts: true });
const february = daysBetween('2026-02-01', '2026-02-28', now);
const totalOf = (some = listings) => sumOf(performanceOf(some, february, 'en').aggregations);

test('the account is the sum of its listings, and the leaderboard shares out the same leads', () => {
  expect(totalOf()).toEqual(sumOf(listings.map(listing => totalOf([listing]))));
  const { by_product_type } = leaderboardOf(listings, february, 'en');
  expect(by_product_type.reduce((sum, { leads }) => sum + leads, 0)).toBe(totalOf().leads);
});

test('a day has the same figures in every period', () => {
  const oneDay = performanceOf(listings, daysBetween('2026-02-10', '2026-02-10', now), 'en');
  expect(oneDay.aggregations).toEqual([performanceOf(listings, february, 'en').aggregations[9]]);
});
