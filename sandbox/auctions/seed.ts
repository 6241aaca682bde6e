/*
 * Builds the auctions, alerts and bookings the sandbox starts with, all counted from `now`.
 * Stories are plain data that `play` runs through the functions of `moves`, and what comes of them
 * lands in one shared `house`, changed in place. The order matters: bookings are read from the
 * sales that the stories leave behind, and alerts are marked as read once the stories have added
 * theirs. Running and upcoming auctions fill up the list at the end.
 */
import { seedBookings } from '../bookings/seed';
import { DAY, HOUR, MINUTE } from '../world/dates';
import { makeRandom } from '../world/random';
import type { Dealer } from '../world/types';
import { addAlert, tell } from './alerts';
import { drawAuctionCar, namedCar } from './cars';
import { addAuction, addDrawnAuction, addRunningAuction } from './market';
import {
  closeBidding,
  endAuction,
  isNegotiated,
  makeOffer,
  type NegotiatedAuction,
  placeBid,
  settle,
  startAutomaticBid,
} from './moves';
import { RIVALS } from './parties';
import { PAST, SHOWCASE, type Story, UNTOUCHED, WITHDRAWN_ID } from './stories';
import type { AuctionHouse } from './types';

/** `dealer@` lives through the stories of `bidder@` with other cars, under ids that are so much higher. */
const DEALERS_OFFSET = 50;

export function makeAuctionHouse(dealers: Dealer[], now: number): AuctionHouse {
  // The counters start above the ids that the stories bring along: the highest auction is 90422 +
  // 50 = 90472, the highest booking 18057 + 50 = 18107.
  const house: AuctionHouse = {
    auctions: new Map(),
    alerts: [],
    bookings: [],
    preferences: [],
    maxPreferences: 5,
    nextId: {
      auction: 90501,
      bid: 2_400_001,
      automaticBid: 7711,
      alert: 33_001,
      booking: 18_201,
      preference: 901,
      preferredMake: 4401,
    },
    random: makeRandom(904),
  };
  // Both addresses used below must be among the dealers; a missing one makes this throw while the
  // house is built.
  const idOf = (email: string) => dealers.find(({ contact }) => contact.email === email)!.auctionUserId;
  const stories = [...SHOWCASE, ...PAST];
  addHistory(house, idOf('bidder@sandbox.example'), stories, now);
  addHistory(house, idOf('dealer@sandbox.example'), stories.map(retell), now);
  for (const story of UNTOUCHED) play(house, story, RIVALS[0], now);
  house.bookings = seedBookings(house, ['bidder@sandbox.example', 'dealer@sandbox.example'].map(idOf), now);
  for (const alert of house.alerts) alert.isRead = alert.at < now - 6 * HOUR;

  for (let i = 0; i < 28; i++) addRunningAuction(house, now, 14 + i * 9);
  for (let i = 0; i < 12; i++) {
    // The gaps widen: the first starts in 12 minutes, the second in 23, the last in 12 + 121 * 11
    // = 1343, over 22 hours ahead.
    const startsAt = now + (12 + i * i * 11) * MINUTE;
    addDrawnAuction(house, startsAt, startsAt + 4 * HOUR);
  }
  return house;
}

/**
 * Dropping the car makes `play` draw one that fits the expectation. The `&&` keeps a missing
 * booking id missing, where a bare sum would give NaN.
 */
const retell = ({ id, bookingId, ...story }: Story): Story => ({
  ...story,
  id: id + DEALERS_OFFSET,
  car: undefined,
  bookingId: bookingId && bookingId + DEALERS_OFFSET,
});

function addHistory(house: AuctionHouse, bidderId: number, stories: Story[], now: number) {
  for (const story of stories) play(house, story, bidderId, now);
  addAlert(house, {
    bidderId,
    kind: 'ended',
    heading: 'Auction withdrawn',
    text: 'The seller has taken the 2019 Mitsubishi Pajero GLS Midline off the auction.',
    auctionId: WITHDRAWN_ID,
    at: now - 35 * MINUTE,
  });
  for (const [name, ago] of [
    ['Mariam', 45 * MINUTE],
    ['Layla', 42 * DAY],
  ] as const) {
    const text = `${name} will look after your account.`;
    addAlert(house, {
      bidderId,
      kind: 'manager',
      heading: 'Relationship manager assigned',
      text,
      at: now - ago,
    });
  }
}

function play(house: AuctionHouse, story: Story, me: number, now: number) {
  const { id, endsIn, startsIn = endsIn - 4 * HOUR, groupIds = [3], bids = [] } = story;
  const [opening, expectation] = story.prices;
  const [startsAt, endsAt] = [now + startsIn, now + endsIn];
  const car = story.car
    ? namedCar(house.random, now, story.car)
    : drawAuctionCar(house.random, now, expectation).car;
  const auction = addAuction(house, { id, car, groupIds, startsAt, endsAt, opening, step: 500, expectation });
  if (startsAt > now) return;

  auction.status = 'live';
  tell(house, [me], 'started', auction, startsAt);
  const lastMoment = Math.min(now, endsAt);
  bids.forEach(([who, amount], i) => {
    // Bids stand eight minutes apart before the end, or before now while the auction runs: two
    // bids fall 16 and 8 minutes earlier, which fits a story that started 25 minutes ago.
    const at = lastMoment - (bids.length - i) * 8 * MINUTE;
    placeBid(house, auction, { bidderId: who === 'me' ? me : RIVALS[0], amount }, at);
  });
  if (story.automaticUpTo) startAutomaticBid(house, auction, me, story.automaticUpTo, lastMoment);
  if (story.wasExtended) tell(house, [me], 'extended', auction, lastMoment - 5 * MINUTE);
  // a story stays as it is told until somebody makes a move in it
  auction.rivals.actAt = null;
  if (endsAt > now) return;

  if (story.isUndecided) closeBidding(auction);
  else endAuction(house, auction, endsAt);
  if (isNegotiated(auction)) playNegotiation(house, auction, story, now);
  // Comes after the negotiation, so that a sale agreed there gets its booking too. Null marks a
  // car that is won but not booked.
  if (auction.sale) auction.sale.bookingId = story.bookingId ?? null;
}

function playNegotiation(house: AuctionHouse, auction: NegotiatedAuction, story: Story, now: number) {
  const { offers = [], settlement } = story;
  // Spreads the turns so that even the settlement lies in the past. One offer in an auction that
  // ended two hours ago gives 120 / 2.5 = 48 minutes: the offer comes after 48, a settlement would
  // after 96. Long-gone auctions stop at 14 hours a turn.
  const pause = Math.min(14 * HOUR, Math.floor((now - auction.endsAt) / (offers.length + 1.5)));
  const timeOf = (turn: number) => auction.endsAt + (turn + 1) * pause;
  offers.forEach((amount, i) =>
    makeOffer(house, auction, { by: i % 2 ? 'bidder' : 'seller', amount, at: timeOf(i) }),
  );
  if (settlement) settle(house, auction, settlement, timeOf(offers.length));
  auction.negotiation.sellerActsAt = null;
}
