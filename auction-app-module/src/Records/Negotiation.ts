import { listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { readStatus } from './Auction';
import { readInventory } from './Inventory';

const readNegotiationOffer = record({
  id: wholeNumber,
  negotiation_offer_type: text,
  /** What the bidder offers. */
  amount: number,
  /** What the seller asks. */
  negotiated_bid: number,
  owner: record({ id: wholeNumber }),
  created_at: text,
});
export type NegotiationOffer = Read<typeof readNegotiationOffer>;

/** Seller and bidder take turns with offers after an auction has ended. */
export const readNegotiation = record(
  {
    id: wholeNumber,
    /** "pending", or settled: "accepted", "rejected", "timeout", "rejected-auction-cycle". */
    status: readStatus,
    /** Oldest first. */
    negotiation_offers: listOf(readNegotiationOffer),
    /** The step of counter-offers. Only the live record has it. */
    negotiation_jump: number,
    initial_seller_expectation: number,
    admin_fee: number,
    auction: record({ id: wholeNumber }),
    inventory: readInventory,
    created_at: text,
  },
  'id',
);
export type Negotiation = Read<typeof readNegotiation>;

/** The seller's offers say "Selling", or nothing. */
export const isBiddersOffer = (offer: NegotiationOffer) =>
  offer.negotiation_offer_type?.toLowerCase() === 'buying';

export const getOfferAmount = (offer: NegotiationOffer) =>
  isBiddersOffer(offer) ? offer.amount : offer.negotiated_bid;
