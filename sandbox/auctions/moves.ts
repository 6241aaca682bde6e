import { SECOND } from '../world/dates';
import { tell } from './alerts';
import { automaticAnswers, leadingBid, leastBid } from './bidding';
import { lastOffer } from './haggling';
import { isRival } from './parties';
import type { Auction, AuctionHouse, Bid, Negotiation, NegotiationOffer, NegotiationStatus } from './types';

/**
 * What can happen to an auction. Whoever makes a move has asked the rules first (`bidding.ts`, `haggling.ts`) and
 * publishes the auction afterwards (`nodes.ts`).
 */

/** An auction has one negotiation and one won offer at most, so their ids follow from its own. */
const negotiationIdOf = ({ id }: Auction) => id - 17_396;
const saleIdOf = ({ id }: Auction) => id + 460_886;

const SELLER_THINKS = 3 * SECOND;

export const biddersOf = ({ bids }: Auction) => bids.map(({ bidderId }) => bidderId);

export function placeBid(house: AuctionHouse, auction: Auction, wanted: Omit<Bid, 'id'>, now: number) {
  const bidsBefore = auction.bids.length;
  const bid = addBid(house, auction, wanted);
  answerAutomatically(house, auction, bidsBefore, now);
  return bid;
}

/** Takes the place of the bidder's earlier one, and bids at once unless the bidder leads. */
export function startAutomaticBid(
  house: AuctionHouse,
  auction: Auction,
  bidderId: number,
  maximum: number,
  now: number,
) {
  const automaticBid = { id: house.nextId.automaticBid++, bidderId, maximum, isActive: true };
  auction.automaticBids = [
    ...auction.automaticBids.filter(other => other.bidderId !== bidderId),
    automaticBid,
  ];
  answerAutomatically(house, auction, auction.bids.length, now);
  return automaticBid;
}

function addBid(house: AuctionHouse, auction: Auction, wanted: Omit<Bid, 'id'>) {
  const bid = { ...wanted, id: house.nextId.bid++ };
  auction.bids.push(bid);
  return bid;
}

function answerAutomatically(house: AuctionHouse, auction: Auction, bidsBefore: number, now: number) {
  for (const answer of automaticAnswers(auction)) addBid(house, auction, answer);
  const leaderId = leadingBid(auction)?.bidderId;
  // one that is beaten for good stops, so that its bidder gets the buttons back
  for (const automaticBid of auction.automaticBids) {
    if (automaticBid.bidderId !== leaderId && automaticBid.maximum < leastBid(auction))
      automaticBid.isActive = false;
  }
  const involved = biddersOf(auction).slice(Math.max(0, bidsBefore - 1));
  tell(
    house,
    involved.filter(id => id !== leaderId),
    'outbid',
    auction,
    now,
  );

  // rivals are quick to answer a person, and take their time among themselves
  const [soonest, latest] = leaderId && isRival(leaderId) ? [60, 400] : [6, 20];
  auction.rivals.actAt = now + house.random.whole(soonest, latest) * SECOND;
}

export function closeBidding(auction: Auction) {
  auction.status = 'completed';
  for (const automaticBid of auction.automaticBids) automaticBid.isActive = false;
}

/** The highest bidder wins, or negotiates. What a rival and a seller then agree on is nobody's business. */
export function endAuction(house: AuctionHouse, auction: Auction, now: number) {
  closeBidding(auction);
  const bid = leadingBid(auction);
  if (!bid) return;
  const { bidderId, amount } = bid;
  tell(
    house,
    biddersOf(auction).filter(id => id !== bidderId),
    'ended',
    auction,
    now,
  );
  if (amount >= auction.expectation) {
    auction.sale = { id: saleIdOf(auction), bidderId, amount, isFinal: true, bookingId: null };
    tell(house, [bidderId], 'won', auction, now);
  } else if (!isRival(bidderId)) {
    auction.negotiation = {
      id: negotiationIdOf(auction),
      bidderId,
      status: 'pending',
      offers: [{ by: 'bidder', amount, at: now }],
      sellerActsAt: now + SELLER_THINKS,
    };
    tell(house, [bidderId], 'opened', auction, now);
  }
}

export type NegotiatedAuction = Auction & { negotiation: Negotiation };

export const isNegotiated = (auction: Auction): auction is NegotiatedAuction => auction.negotiation !== null;

export function makeOffer(house: AuctionHouse, auction: NegotiatedAuction, offer: NegotiationOffer) {
  const { negotiation } = auction;
  negotiation.offers.push(offer);
  negotiation.sellerActsAt = offer.by === 'bidder' ? offer.at + SELLER_THINKS : null;
  if (offer.by === 'seller') tell(house, [negotiation.bidderId], 'asked', auction, offer.at);
}

/** "won" is "accepted" with the seller's confirmation. */
export type Settlement = Exclude<NegotiationStatus, 'pending'> | 'won';

export function settle(house: AuctionHouse, auction: NegotiatedAuction, settlement: Settlement, now: number) {
  const { negotiation } = auction;
  const { bidderId } = negotiation;
  const isFinal = settlement === 'won';
  negotiation.status = isFinal ? 'accepted' : settlement;
  negotiation.sellerActsAt = settlement === 'accepted' ? now + SELLER_THINKS : null;
  auction.sale =
    negotiation.status === 'accepted'
      ? { id: saleIdOf(auction), bidderId, amount: lastOffer(negotiation).amount, isFinal, bookingId: null }
      : null;
  tell(house, [bidderId], settlement === 'rejected-auction-cycle' ? 'rejected' : settlement, auction, now);
}
