/*
 * Holds `feeRefusal` to an offer of 60,000: two choices that pass, then one for each reason to
 * refuse.
 */
import type { AuctionCar } from '../auctions/types';
import { expensesOf, feeRefusal } from './fees';

/**
 * Sharjah makes 7012 cost 200, while 7010 stays at 300.
 */
const offered = expensesOf({ yard: { city: 'Sharjah' } } as AuctionCar, 1000);

test.each([
  [[7001, 7002, 7003, 7010], 61_850, null],
  [[7001, 7002, 7012], 61_600, null],
  [[7001, 7002, 7003, 7010], 61_900, 'The amount must be AED 61,850'],
  [[7001, 7020], 61_000, 'A fixed fee is missing'],
  [[7001, 7002, 7010, 7020], 61_700, 'Choose one way of delivery'],
  [[7001, 7002, 7003, 7003, 7020], 61_700, 'An expense is unknown or named twice'],
])('a booking of %j for %d: %s', (ids, amount, refusal) => {
  expect(feeRefusal(offered, ids, 60_000, amount)).toBe(refusal);
});
