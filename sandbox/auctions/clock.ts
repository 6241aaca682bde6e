import { DAY, MINUTE } from '../world/dates';
import { tell } from './alerts';
import { leadingBid, leastBid } from './bidding';
import { lastOffer, sellersAnswer } from './haggling';
import { addDrawnAuction, addRunningAuction } from './market';
import {
  biddersOf,
  endAuction,
  isNegotiated,
  makeOffer,
  type NegotiatedAuction,
  placeBid,
  settle,
} from './moves';
import { isOpenToBidders, RIVALS } from './parties';
import type { Auction, AuctionHouse } from './types';

const LEAST_LIVE = 20;
const LEAST_UPCOMING = 10;
/** A negotiation in which nobody says anything for this long times out. */
const LONGEST_SILENCE = 2 * DAY;

/** Does what is due at `now`, and returns the auctions that changed. Without `rivals` the sellers keep still too. */
export function advance(house: AuctionHouse, now: number, { rivals }: { rivals: boolean }) {
  const changed: Auction[] = [];
  for (const auction of house.auctions.values()) {
    if (keepSchedule(house, auction, now) || (rivals && letOthersAct(house, auction, now)))
      changed.push(auction);
  }
  return [...changed, ...restock(house, now)];
}

/** Keeps enough auctions coming. When too few are live, after the computer has slept say, the new ones start at once. */
function restock(house: AuctionHouse, now: number) {
  const all = [...house.auctions.values()];
  const lacking = (status: Auction['status'], least: number) => ({
    length: least - all.filter(auction => auction.status === status).length,
  });
  return [
    ...Array.from(lacking('live', LEAST_LIVE), () =>
      addRunningAuction(house, now, house.random.whole(15, 240)),
    ),
    ...Array.from(lacking('upcoming', LEAST_UPCOMING), () => {
      const startsAt = now + house.random.whole(10, 120) * MINUTE;
      return addDrawnAuction(house, startsAt, startsAt + house.random.whole(90, 240) * MINUTE);
    }),
  ];
}

/** Starts, ends or times out what is due; says whether anything was. */
export function keepSchedule(house: AuctionHouse, auction: Auction, now: number) {
  if (auction.status !== 'completed' && now >= auction.endsAt) {
    endAuction(house, auction, now);
  } else if (auction.status === 'upcoming' && now >= auction.startsAt) {
    auction.status = 'live';
    tell(house, interestedIn(house, auction), 'started', auction, now);
  } else if (isNegotiated(auction) && hasGoneSilent(auction, now)) {
    settle(house, auction, 'timeout', now);
  } else {
    return false;
  }
  return true;
}

const hasGoneSilent = ({ negotiation }: NegotiatedAuction, now: number) =>
  negotiation.status === 'pending' && now >= lastOffer(negotiation).at + LONGEST_SILENCE;

/** Those who have bid on this make before. */
const interestedIn = ({ auctions }: AuctionHouse, { car, groupIds }: Auction) =>
  isOpenToBidders(groupIds)
    ? [...auctions.values()].filter(other => other.car.make === car.make).flatMap(biddersOf)
    : [];

function letOthersAct(house: AuctionHouse, auction: Auction, now: number) {
  const isDue = (at: number | null) => at !== null && now >= at;
  if (auction.status === 'live' && isDue(auction.rivals.actAt) && leastBid(auction) <= auction.rivals.limit) {
    bidAsRival(house, auction, leastBid(auction), now);
  } else if (isNegotiated(auction) && isDue(auction.negotiation.sellerActsAt)) {
    const { negotiation } = auction;
    const answer = negotiation.status === 'accepted' ? 'won' : sellersAnswer(negotiation, auction);
    if (typeof answer === 'number') makeOffer(house, auction, { by: 'seller', amount: answer, at: now });
    else settle(house, auction, answer, now);
  } else {
    return false;
  }
  return true;
}

export function bidAsRival(house: AuctionHouse, auction: Auction, amount: number, now: number) {
  const bidderId = house.random.pick(RIVALS.filter(id => id !== leadingBid(auction)?.bidderId));
  placeBid(house, auction, { bidderId, amount }, now);
}
