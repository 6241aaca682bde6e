/*
 * Steers the sandbox from outside: moves an auction along, adds live ones, or disturbs the
 * connections. `steer` runs the steps named in the request against one auction and publishes it
 * after each, so listeners see the changes one by one. `fillUp` publishes what it adds in the same
 * way. Steps throw their refusals, which ends the call there but leaves earlier steps of the
 * request done.
 */
import { bidRefusal, leastBid } from '../auctions/bidding';
import { bidAsRival, keepSchedule } from '../auctions/clock';
import { CLOSED } from '../auctions/haggling';
import { addRunningAuction } from '../auctions/market';
import { amountRefusal } from '../auctions/money';
import { isNegotiated, makeOffer, settle, type Settlement } from '../auctions/moves';
import { publish } from '../auctions/nodes';
import { isOpenToBidders } from '../auctions/parties';
import { auctionRecord } from '../auctions/records';
import type { Auction, AuctionHouse } from '../auctions/types';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { withOrigin } from '../http/withOrigin';
import type { World } from '../world';
import { SECOND } from '../world/dates';
import { fail, obey } from './backOffice';

const SETTLEMENTS: Settlement[] = ['accepted', 'won', 'rejected', 'timeout', 'rejected-auction-cycle'];
const MOST_LIVE = 2000;

type Step = (house: AuctionHouse, auction: Auction, value: unknown, now: number) => void;

/** By the field that asks for it, in the order in which they run. */
const STEPS: Record<string, Step> = {
  startInSeconds(house, auction, seconds, now) {
    if (auction.status !== 'upcoming') throw fail(422, 'This auction has started already');
    // With 0 the start equals `now`, and the schedule is gone through with that same `now` right
    // after.
    auction.startsAt = timeIn(seconds, now);
    keepSchedule(house, auction, now);
  },
  rivalBid(house, auction, wanted, now) {
    // "next" stands for the least bid that is allowed at the moment, which spares the caller from
    // knowing the price.
    const amount = wanted === 'next' ? leastBid(auction) : Number(wanted);
    obey(bidRefusal(auction, amount, now));
    bidAsRival(house, auction, amount, now);
  },
  endInSeconds(house, auction, seconds, now) {
    if (auction.status === 'completed') throw fail(422, 'This auction has ended');
    auction.endsAt = timeIn(seconds, now);
    keepSchedule(house, auction, now);
  },
  sellerOffer(house, auction, amount, now) {
    const negotiated = stillOpen(auction);
    // Once there is a sale no further offer is taken, even while it waits for confirmation;
    // `settle` still works then.
    obey(negotiated.sale ? CLOSED : amountRefusal("The seller's offer", Number(amount), 1));
    makeOffer(house, negotiated, { by: 'seller', amount: Number(amount), at: now });
  },
  settle(house, auction, wanted, now) {
    const settlement = SETTLEMENTS.find(known => known === wanted);
    if (!settlement) throw fail(400, `\`settle\` is one of ${SETTLEMENTS.join(', ')}`);
    settle(house, stillOpen(auction), settlement, now);
  },
};

function timeIn(seconds: unknown, now: number) {
  // Text such as "30" is refused here, though bids and offers are converted.
  if (typeof seconds !== 'number') throw fail(400, 'Seconds are a number');
  return now + seconds * SECOND;
}

/** With a negotiation that is pending, or that waits for the seller's confirmation. */
function stillOpen(auction: Auction) {
  if (!isNegotiated(auction)) throw fail(422, 'This auction has no negotiation');
  // Without a sale the second test compares undefined with false and holds, so a rejected or
  // timed-out negotiation is closed.
  if (auction.negotiation.status !== 'pending' && auction.sale?.isFinal !== false) throw fail(422, CLOSED);
  return auction;
}

function steer({ fields, origin }: CallRequest, { house, realtime }: World) {
  const auction = house.auctions.get(Number(fields.id));
  if (!auction) return fail(404, `There is no auction ${String(fields.id)}`);
  // Goes by the order of `STEPS`, not of the request: a rival bid sent along with `endInSeconds`
  // is placed before the end moves.
  for (const [field, step] of Object.entries(STEPS)) {
    if (fields[field] === undefined) continue;
    step(house, auction, fields[field], Date.now());
    publish(realtime, auction);
  }
  return withOrigin(auctionRecord(auction), origin);
}

/** Adds auctions until the bidders see so many live ones, and names them all. */
function fillUp({ fields }: CallRequest, { house, realtime }: World) {
  const wanted = Number(fields.live);
  // Written as a negation so that NaN, from a missing or unreadable field, is refused too; `wanted
  // > MOST_LIVE` would let it through.
  if (!(wanted <= MOST_LIVE)) return fail(400, `\`live\` is a number up to ${MOST_LIVE}`);
  const ids = [...house.auctions.values()]
    .filter(({ status, groupIds }) => status === 'live' && isOpenToBidders(groupIds))
    .map(({ id }) => id);
  while (ids.length < wanted) {
    const auction = addRunningAuction(house, Date.now(), house.random.whole(30, 240));
    publish(realtime, auction);
    // A new auction counts without another look at its status or groups, so the loop ends after as
    // many rounds as were lacking.
    ids.push(auction.id);
  }
  return { ids };
}

export const auctionControlCalls = [
  route('POST', '/sandbox/auction', steer),
  route('POST', '/sandbox/auctions', fillUp),
  route('GET', '/sandbox/listeners', (_request, world) => world.realtime.listenedPaths()),
  route('POST', '/sandbox/disconnect', ({ fields }, world) => {
    const silentForMs = Number(fields.silentForMs);
    // Silence goes first when both fields are given. Without either, the lines are cut for 0
    // milliseconds.
    if (silentForMs) world.connections.silence(silentForMs);
    else world.connections.cut(Number(fields.forMs) || 0);
    return { success: true };
  }),
  route('POST', '/sandbox/slow-line', ({ fields }, world) => {
    // A missing field or 0 becomes Infinity, so a call without a number sets no limit.
    world.connections.slowDown(Number(fields.bytesPerSecond) || Infinity);
    return { success: true };
  }),
];
