import { ACCEPTED_SLUG, PENDING_SLUG_NEGO, REJECTED_SLUG, TIMEOUT_SLUG } from '../Constants/Constants';
import type { Auction } from '../Records/Auction';
import { getOfferAmount, isBiddersOffer, type Negotiation } from '../Records/Negotiation';
import { getCurrentPrice, hasWon } from './standing';

export type OfferState =
  | 'upcoming'
  | 'live'
  | 'completed'
  | 'won'
  | 'booked'
  | 'negotiation-opened'
  | 'negotiation-revised'
  | 'negotiation-accepted'
  | 'negotiation-rejected';

export const getNegotiationStatus = (auction: Auction, userId: number) =>
  auction.negotiation_users?.[userId]?.status?.slug;

/** Which card a bidder sees of an auction; none for a status that is not known here. */
export function getOfferState(
  auction: Auction,
  userId: number,
  myNegotiation: Negotiation | undefined,
): OfferState | undefined {
  if (hasWon(auction, userId)) return auction.won_offer?.booking?.id ? 'booked' : 'won';

  const negotiationStatus = getNegotiationStatus(auction, userId);
  if (negotiationStatus) return stateOfNegotiation(negotiationStatus, myNegotiation);

  const status = auction.status?.slug;
  return status === 'upcoming' || status === 'live' || status === 'completed' ? status : undefined;
}

function stateOfNegotiation(status: string, negotiation: Negotiation | undefined) {
  switch (status) {
    case ACCEPTED_SLUG:
      return 'negotiation-accepted';
    case REJECTED_SLUG:
    case TIMEOUT_SLUG:
      return 'negotiation-rejected';
    case PENDING_SLUG_NEGO:
      return hasSellerRevised(negotiation) ? 'negotiation-revised' : 'negotiation-opened';
    default:
      return undefined;
  }
}

function hasSellerRevised(negotiation: Negotiation | undefined) {
  const offers = negotiation?.negotiation_offers ?? [];
  return offers.length > 1 && !offers.every(isBiddersOffer);
}

/** The amount that is on the table, and whether the seller is to answer it. Without an offer it is the auction's price. */
export function getLastOffer(auction: Auction, negotiation: Negotiation | undefined) {
  const last = negotiation?.negotiation_offers?.at(-1);
  if (!last) return { amount: getCurrentPrice(auction), isSellersTurn: false };
  return {
    amount: getOfferAmount(last) || last.amount || last.negotiated_bid,
    isSellersTurn: isBiddersOffer(last),
  };
}
