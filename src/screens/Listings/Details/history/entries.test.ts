/*
 * Checks the date line and the filter of the product history with fixed entries. Each row goes
 * through productOf before getDateText, since an entry without a product counts as the car of the
 * day.
 */
import { getDateText, productOf, shownEntries } from './entries';
import type { ProductHistoryEntry } from './productHistory';

/**
 * Passed in as the clock, so that the results do not hang on the day of the run. In UTC, 12 March
 * begins 36 hours after it and 11 March only 12.
 */
const NOON = new Date('2026-03-10T12:00:00Z');
const created_on = '2026-03-05T10:00:00';

test.each<[string, ProductHistoryEntry]>([
  ['Scheduled on 12 Mar', { scheduled: '2026-03-12' }],
  // The beginning of that day in the Emirates.
  ['Scheduled on 12 Mar', { scheduled: '2026-03-11T20:00:00Z' }],
  // Its beginning is less than a day ahead.
  ['Active on 11 Mar', { scheduled: '2026-03-11' }],
  ['Active on 09 Mar', { scheduled: '2026-03-09' }],
  ['Applied on 05 Mar', { created_on }],
  ['Applied on 05 Mar', { product: 'used-cars-refresh-limit', created_on }],
  ['Active from 05 Mar - 19 Mar', { product: 'premium_ads', created_on, expiry_on: '2026-03-19T10:00:00' }],
  ['Applied on 05 Mar', { product: 'featured_ads', created_on }],
  ['', { product: 'featured_ads' }],
])('%s', (text, entry) => {
  expect(getDateText(entry, productOf(entry), NOON)).toBe(text);
});

test('a running car of the day and products of later versions stay out of the history', () => {
  const shown: ProductHistoryEntry[] = [{ active: true }, { product: 'cotd_ads', active_today: true }];
  // Plain objects inherit toString, so only a test for an own property keeps that entry out.
  const hidden = [{ product: 'cotd_ads', active: true }, { product: 'video_ads' }, { product: 'toString' }];
  expect(shownEntries([...hidden, ...shown])).toEqual(shown);
});
