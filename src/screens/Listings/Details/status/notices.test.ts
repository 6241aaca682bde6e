/*
 * Checks deletionDay with an ISO time, another way to write a date, and plain words.
 */
import { deletionDay } from './notices';

test.each([
  ['2026-03-05T10:00:00', '5 March 2026'],
  ['04 Feb 2026', '4 February 2026'],
  ['in a few days', 'in a few days'],
])('%s reads %s', (date, day) => {
  expect(deletionDay(date)).toBe(day);
});
