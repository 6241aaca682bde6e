/*
 * Checks that the reports agree with each other on one generated account of 60 listings: the leads
 * with the list, the whole with its parts, and a single day with a longer period. Exact comparison
 * works because the daily figures are drawn from seeds and come out the same each time.
 */
import { DAY, dayOf } from '../world/dates';
import { leadsOf } from '../world/leads';
import { makeListings } from '../world/listings';
import type { Dealer } from '../world/types';
import { daysBetween, sumOf } from './figures';
import { leaderboardOf, performanceOf } from './reports';

const now = Date.now();
const listings = makeListings({ seed: 1, count: 60, now, firstLegacyId: 1000, automaticProducts: true });
const account = { listings, leads: leadsOf({ userId: 1, listings } as Dealer) };
/**
 * From 20 days ago to yesterday, both included: twenty days, none of them still running.
 */
const [first, last] = [dayOf(now - 20 * DAY), dayOf(now - DAY)];
const days = daysBetween(first, last, now);

test('the performance and the leaderboard count the leads that the list has for those days', () => {
  const listed = account.leads.filter(({ at }) => dayOf(at) >= first && dayOf(at) <= last).length;
  // Keeps the comparisons below from passing on an account with hardly any leads.
  expect(listed).toBeGreaterThan(5);
  expect(sumOf(performanceOf(account, days, 'en').aggregations).leads).toBe(listed);
  const { by_product_type } = leaderboardOf(account, days, 'en');
  expect(by_product_type.reduce((sum, { leads }) => sum + leads, 0)).toBe(listed);
});

test('the account is the sum of its listings', () => {
  const totalOf = (some: typeof listings) => {
    // A subject brings its own leads, so they have to be narrowed along with the listings.
    const leads = account.leads.filter(({ listing }) => some.includes(listing));
    return sumOf(performanceOf({ listings: some, leads }, days, 'en').aggregations);
  };
  expect(totalOf(listings)).toEqual(sumOf(listings.map(listing => totalOf([listing]))));
});

test('a day has the same figures in every period', () => {
  const oneDay = performanceOf(account, daysBetween(last, last, now), 'en');
  expect(oneDay.aggregations).toEqual(performanceOf(account, days, 'en').aggregations.slice(-1));
});
