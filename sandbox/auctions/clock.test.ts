/*
 * Takes a newly seeded auction house forward in time and checks what falls due: ends, starts,
 * answers and timeouts. Nothing waits, because time is an argument: `after` adds milliseconds to
 * `START`, lets the house advance and gives the ids of what changed. Each test opens a house of
 * its own, since every step changes it. The auctions from 90401 on come from the seed, and the
 * expected amounts and times rest on it.
 */
import { DAY, HOUR, MINUTE, SECOND } from '../world/dates';
import { makePeople } from '../world/people';
import { alertsOf } from './alerts';
import { leadingBid } from './bidding';
import { advance } from './clock';
import { makeOffer, type NegotiatedAuction, placeBid, settle } from './moves';
import { isRival } from './parties';
import { makeAuctionHouse } from './seed';

const START = Date.parse('2026-03-02T08:00:00Z');
const BIDDER = 4187;

function openHouse(rivals: boolean) {
  const house = makeAuctionHouse(makePeople(START).dealers, START);
  return {
    house,
    // The cast spares the tests a check; it does not prove that there is a negotiation, which is
    // null where the first test has a sale.
    auction: (id: number) => house.auctions.get(id) as NegotiatedAuction,
    after: (time: number) => advance(house, START + time, { rivals }).map(({ id }) => id),
    count: (status: string) =>
      [...house.auctions.values()].filter(auction => auction.status === status).length,
  };
}

test.each([
  [58_000, { sale: { bidderId: BIDDER, amount: 58_000, isFinal: true }, negotiation: null }, 'won'],
  [57_500, { sale: null, negotiation: { bidderId: BIDDER, status: 'pending' } }, 'negotiation'],
])('%d against an expectation of 58000 decides the end', (amount, outcome, alert) => {
  const { house, auction, after } = openHouse(false);
  placeBid(house, auction(90401), { bidderId: BIDDER, amount }, START);
  // A millisecond before the end and then the end itself: the auction closes at its time, not
  // after it. An amount equal to the expectation is enough for a sale.
  expect(after(45 * MINUTE - 1)).not.toContain(90401);
  expect(after(45 * MINUTE)).toContain(90401);
  expect(auction(90401)).toMatchObject({ status: 'completed', ...outcome });
  expect(alertsOf(house, BIDDER)[0]).toMatchObject({ kind: alert, auctionId: 90401 });
});

test.each([true, false])('rivals and sellers answer a person only when they are on: %s', rivals => {
  const { house, auction, after } = openHouse(rivals);
  placeBid(house, auction(90401), { bidderId: BIDDER, amount: 42_500 }, START);
  // This is the second offer in that negotiation, so a third can only be the seller's answer.
  makeOffer(house, auction(90407), { by: 'bidder', amount: 84_000, at: START });
  // An accepted offer makes a sale that is not final yet. It becomes final when the seller acts,
  // which happens only with rivals on.
  settle(house, auction(90408), 'accepted', START);
  const changed = after(20 * SECOND);

  expect(isRival(leadingBid(auction(90401))!.bidderId)).toBe(rivals);
  expect(auction(90407).negotiation.offers).toHaveLength(rivals ? 3 : 2);
  expect(auction(90408).sale).toMatchObject({ amount: 92_500, isFinal: rivals });
  // the other stories stay as they are told
  expect(changed.filter(id => id < 90500).sort()).toEqual(rivals ? [90401, 90407, 90408] : []);
});

test.each([
  ['running', 5 * MINUTE],
  ['asleep', 2 * DAY],
])('after two days %s there are live and upcoming auctions, and no silent negotiation', (_, tick) => {
  const { auction, after, count } = openHouse(true);
  // Either 576 steps of five minutes or a single one of two days, as after a long sleep.
  for (let time = tick; time <= 2 * DAY; time += tick) after(time);
  // 20 and 10 are the numbers to which the clock restocks. The upper limit would show auctions
  // piling up instead of ending.
  expect(count('live')).toBeGreaterThanOrEqual(20);
  expect(count('live')).toBeLessThan(60);
  expect(count('upcoming')).toBeGreaterThanOrEqual(10);
  expect(auction(90404).status).toBe('completed');
  expect(auction(90408).negotiation.status).toBe('timeout');
});

test('an upcoming auction starts at its time', () => {
  const { auction, after } = openHouse(false);
  expect(after(2 * HOUR - 1)).not.toContain(90404);
  expect(after(2 * HOUR)).toContain(90404);
  expect(auction(90404).status).toBe('live');
});
