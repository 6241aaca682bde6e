/*
 * Writes and keeps the messages that bidders get. `tell` looks up the wording for a piece of news,
 * fills in the car and the present amount, and passes one alert per person to `addAlert`, which
 * stores it in the house's single list; `alertsOf` picks a person's own from there. A bid or an
 * offer must be recorded before it is told, or the alert names the amount before it.
 */
import { leadingBid } from './bidding';
import { titleOf } from './cars';
import { lastOffer } from './haggling';
import { dirhams } from './money';
import { isRival } from './parties';
import type { Alert, AlertKind, Auction, AuctionHouse } from './types';

type News = [kind: AlertKind, heading: string, text: (car: string, amount: string) => string];

/**
 * The key says what happened, the first entry which kind of alert it becomes: five keys share
 * "negotiation". `satisfies` checks the entries yet keeps the keys, so `tell` accepts no others.
 */
const NEWS = {
  started: ['started', 'Auction started', car => `The ${car} is live. Place your bid now.`],
  extended: ['extended', 'Auction extended', car => `There is more time to bid on the ${car}.`],
  outbid: ['outbid', 'You have been outbid', (car, amount) => `The ${car} now stands at ${amount}.`],
  ended: ['ended', 'Auction ended', (car, amount) => `Bidding on the ${car} closed at ${amount}.`],
  won: ['won', 'You won the auction', (car, amount) => `The ${car} is yours for ${amount}. Book it now.`],
  opened: [
    'negotiation',
    'Negotiation started',
    (car, amount) => `Your ${amount} for the ${car} is with the seller.`,
  ],
  asked: ['negotiation', 'New counter offer', (car, amount) => `The seller asks ${amount} for the ${car}.`],
  accepted: ['negotiation', 'Offer accepted', (car, amount) => `You agreed on ${amount} for the ${car}.`],
  rejected: ['negotiation', 'Offer rejected', car => `The negotiation on the ${car} ended without a deal.`],
  timeout: ['negotiation', 'Negotiation timed out', car => `The time to agree on the ${car} has run out.`],
} satisfies Record<string, News>;

/** Tells bidders what has just happened in an auction, with the amount that is on the table now. */
export function tell(
  house: AuctionHouse,
  bidderIds: number[],
  news: keyof typeof NEWS,
  auction: Auction,
  at: number,
) {
  const [kind, heading, text]: News = NEWS[news];
  const { id, car, negotiation } = auction;
  // An offer counts before the bids once there is a negotiation. Without either, an auction that
  // opened at 42,000 is told with 42,000.
  const amount = (negotiation ? lastOffer(negotiation) : leadingBid(auction))?.amount ?? auction.opening;
  // The same person may be gathered from several auctions, as when one starts, and is told once.
  for (const bidderId of new Set(bidderIds)) {
    if (isRival(bidderId)) continue;
    addAlert(house, {
      bidderId,
      kind,
      heading,
      text: text(titleOf(car), dirhams(amount)),
      auctionId: id,
      negotiationId: kind === 'negotiation' ? negotiation?.id : undefined,
      at,
    });
  }
}

export function addAlert(house: AuctionHouse, alert: Omit<Alert, 'id' | 'isRead'>) {
  // Ids rise with each alert, which lets `alertsOf` put the later of two from the same moment
  // first.
  house.alerts.push({ ...alert, id: house.nextId.alert++, isRead: false });
}

/** Newest first. */
export const alertsOf = ({ alerts }: AuctionHouse, bidderId: number) =>
  alerts.filter(alert => alert.bidderId === bidderId).sort((a, b) => b.at - a.at || b.id - a.id);
