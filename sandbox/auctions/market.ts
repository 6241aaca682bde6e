/*
 * Creates auctions and stores them in `house.auctions`, in three layers: given terms, a drawn car
 * with prices derived from its worth, and an auction already under way with bids. The layers share
 * the house's random source and id counters, so adding or reordering a draw changes what is
 * generated after it.
 */
import { MINUTE, SECOND } from '../world/dates';
import { leastBid } from './bidding';
import { drawAuctionCar } from './cars';
import { roundTo } from './money';
import { placeBid } from './moves';
import { RIVALS } from './parties';
import type { Auction, AuctionHouse } from './types';

type Terms = Pick<
  Auction,
  'id' | 'car' | 'groupIds' | 'startsAt' | 'endsAt' | 'opening' | 'step' | 'expectation'
>;

/** A new auction is upcoming until the clock starts it. */
export function addAuction(house: AuctionHouse, terms: Terms) {
  // The rivals' first move is counted from the start of the auction, not from its creation.
  const auction: Auction = {
    ...terms,
    status: 'upcoming',
    adminFee: terms.expectation < 150_000 ? 1300 : 2100,
    bids: [],
    automaticBids: [],
    negotiation: null,
    sale: null,
    rivals: {
      limit: terms.expectation * (0.86 + house.random.next() * 0.2),
      actAt: terms.startsAt + house.random.whole(10, 240) * SECOND,
    },
  };
  house.auctions.set(auction.id, auction);
  return auction;
}

/** An auction of some car, at the prices of the trade. */
export function addDrawnAuction(house: AuctionHouse, startsAt: number, endsAt: number) {
  const { car, worth } = drawAuctionCar(house.random, startsAt);
  // A worth of 100,000 gives a step of 500, an opening of 72,000 and an expectation of 100,000.
  // The last two are whole thousands, hence multiples of whichever step is chosen.
  const step = worth < 40_000 ? 250 : worth < 150_000 ? 500 : 1000;
  return addAuction(house, {
    id: house.nextId.auction++,
    car,
    groupIds: house.random.pick([[3], [7], [3, 7]]),
    startsAt,
    endsAt,
    opening: roundTo(worth * 0.72, 1000),
    step,
    expectation: roundTo(worth, 1000),
  });
}

/** One that has been running for a while, mostly with bids of the rivals. */
export function addRunningAuction(house: AuctionHouse, now: number, minutesLeft: number) {
  const { random } = house;
  const auction = addDrawnAuction(house, now - random.whole(10, 120) * MINUTE, now + minutesLeft * MINUTE);
  auction.status = 'live';
  const count = random.chance(0.2) ? 0 : random.whole(1, 12);
  for (let i = 0; i < count; i++) {
    placeBid(house, auction, { bidderId: RIVALS[i % RIVALS.length]!, amount: leastBid(auction) }, now);
  }
  // Replaces the time set by `placeBid`, or, when there were no bids, one counted from a start at
  // least ten minutes ago, which would already be past.
  auction.rivals.actAt = now + random.whole(3, 240) * SECOND;
  return auction;
}
