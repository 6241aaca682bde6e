/*
 * Pins the rules of `haggling.ts` on hand-built threads: which counter-offers are refused, which
 * statuses a bidder may set, and what the seller replies. `thread` gives the amounts to bidder and
 * seller in turn, so an odd number of them leaves the bidder's offer last. The rules are pure, so
 * no house or clock is needed.
 */
import { CLOSED, counterRefusal, sellersAnswer, statusRefusal } from './haggling';
import type { Negotiation, NegotiationStatus } from './types';

/** In turns, the bidder first. */
const thread = (amounts: number[], status: NegotiationStatus = 'pending') => ({
  status,
  offers: amounts.map((amount, i) => ({
    by: i % 2 ? 'seller' : 'bidder',
    amount,
    at: i,
  })) as Negotiation['offers'],
});

// In the fourth row, 92,200 plus a step would be 92,700, but the seller asks 92,500, which caps
// the minimum. In the sixth no seller has spoken, so the expectation of 95,000 is the cap.
test.each([
  [thread([88_000, 92_500]), 88_500, null],
  [thread([88_000, 92_500]), 88_499, 'Your offer must be at least AED 88,500'],
  [thread([88_000, 92_500, 90_000]), 90_000, 'Your offer must be at least AED 90,500'],
  [thread([88_000, 92_500, 92_200]), 92_500, null],
  [thread([88_000, 92_500, 92_500]), 92_500, 'Your offer must be at least AED 93,000'],
  [thread([94_800]), 95_000, null],
  [thread([88_000, 92_500], 'timeout'), 91_000, CLOSED],
])(
  'a counter-offer tops the own highest by a step, or is what the seller asks (%#)',
  (negotiation, amount, refusal) => {
    expect(counterRefusal(negotiation, amount, { expectation: 95_000, step: 500 })).toBe(refusal);
  },
);

test.each([
  [thread([88_000, 92_500]), 'accepted', null],
  [thread([88_000, 92_500, 90_000]), 'accepted', 'The seller has not answered your offer yet'],
  [thread([88_000]), 'rejected', null],
  [thread([88_000, 92_500], 'accepted'), 'accepted', CLOSED],
] as const)('only an open offer of the seller can be accepted (%#)', (negotiation, wanted, refusal) => {
  expect(statusRefusal(negotiation, wanted)).toBe(refusal);
});

/**
 * Four seller's offers, which is as many as `SELLERS_PATIENCE` allows, so whatever the bidder
 * appends gets a final decision.
 */
const STUBBORN = [70_000, 95_000, 70_500, 95_000, 71_000, 95_000, 71_500, 95_000];

// With an expectation of 100,000 the floor is 95,000. At 94,500 the gap is just one step, yet the
// floor still prevents acceptance.
test.each([
  ['comes halfway', [94_000], 97_000],
  ['stops at the floor', [70_000], 95_000],
  ['does not go back up after asking less than the floor', [70_000, 80_000, 72_000], 80_000],
  ['accepts what is close enough', [94_000, 97_000, 96_000], 'accepted'],
  ['accepts more than was asked', [94_000, 97_000, 99_000], 'accepted'],
  ['does not accept just under the floor', [70_000, 95_000, 94_500], 95_000],
  ['gives up in the end', [...STUBBORN, 72_000], 'rejected'],
  ['but takes a good last offer', [...STUBBORN, 95_000], 'accepted'],
])('the seller %s', (_, amounts, answer) => {
  expect(sellersAnswer(thread(amounts), { expectation: 100_000, step: 500 })).toBe(answer);
});
