/*
 * Sets out the rules of bidding as tables. `bidRefusal` must give the exact words of a refusal, or
 * null, at a fixed time; `automaticAnswers` must give its bids in the order in which they follow
 * each other. Each case changes only what it needs in `fresh`, and as neither function changes
 * anything, the cases can share it.
 */
import { automaticAnswers, bidRefusal } from './bidding';
import type { Auction } from './types';

const [ANN, BOB, RIVAL] = [1, 2, 3];
const NOW = 1_000_000;
/**
 * The auction ends a millisecond after `NOW`, the last moment at which a bid is taken. With no
 * bids the least is 42,000 + 500 = 42,500.
 */
const fresh = { status: 'live' as const, endsAt: NOW + 1, opening: 42_000, step: 500, bids: [] };
const ledBy = (bidderId: number, amount: number) => ({ bids: [{ id: 1, bidderId, amount }] });

test.each<[string, Partial<Auction>, number, string | null]>([
  ['the first bid is a step over the opening', {}, 42_500, null],
  ['the opening itself is too little', {}, 42_000, 'Your bid must be at least AED 42,500'],
  ['less than a step over the highest', ledBy(BOB, 47_500), 47_999, 'Your bid must be at least AED 48,000'],
  ['more than a step need not be a whole number of steps', ledBy(BOB, 47_500), 48_120, null],
  ['a fraction', {}, 50_000.5, 'Your bid must be a whole amount'],
  ['no number', {}, NaN, 'Your bid must be a whole amount'],
  ['before the start', { status: 'upcoming' }, 50_000, 'This auction has not started yet'],
  ['after the end', { status: 'completed' }, 50_000, 'This auction has ended'],
  ['between the end and the next tick of the clock', { endsAt: NOW }, 50_000, 'This auction has ended'],
])('a bid: %s', (_, auction, amount, refusal) => {
  expect(bidRefusal({ ...fresh, ...auction }, amount, NOW)).toBe(refusal);
});

type Pair = [bidderId: number, amount: number];

// prettier-ignore
test.each<[string, leader: Pair, maxima: Pair[], answers: Pair[]]>([
  ['answers with one step, not with its maximum', [RIVAL, 48_000], [[ANN, 52_000]], [[ANN, 48_500]]],
  ['goes up to its maximum exactly', [RIVAL, 51_500], [[ANN, 52_000]], [[ANN, 52_000]]],
  ['never beyond it', [RIVAL, 51_600], [[ANN, 52_000]], []],
  ['does not bid against its own bidder', [ANN, 48_000], [[ANN, 52_000]], []],
  ['the stronger tops the weaker', [ANN, 48_000], [[ANN, 52_000], [BOB, 60_000]], [[ANN, 52_000], [BOB, 52_500]]],
  ['the leader fends a weaker one off', [ANN, 48_000], [[ANN, 52_000], [BOB, 50_000]], [[BOB, 50_000], [ANN, 50_500]]],
  ['of equal maxima the older wins', [RIVAL, 48_000], [[ANN, 52_000], [BOB, 52_000]], [[BOB, 51_500], [ANN, 52_000]]],
  ['with room for one bid only', [RIVAL, 48_000], [[ANN, 48_500], [BOB, 48_700]], [[BOB, 48_700]]],
])('automatic bids: %s', (_, leader, maxima, answers) => {
  // The order of the list stands for age: sorting leaves equal maxima as they are, so the first
  // one wins. With room for one bid only, 48,700 is the most that can be bid; the weaker would
  // have to stop a step lower, at 48,200, which is under the least bid of 48,500 and is left out.
  const automaticBids = maxima.map(([bidderId, maximum], id) => ({ id, bidderId, maximum, isActive: true }));
  expect(automaticAnswers({ ...fresh, ...ledBy(...leader), automaticBids })).toEqual(
    answers.map(([bidderId, amount]) => ({ bidderId, amount })),
  );
});
