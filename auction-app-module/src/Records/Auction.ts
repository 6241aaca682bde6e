import { byId, flag, listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { readInventory } from './Inventory';

export const readStatus = record({ id: wholeNumber, slug: text, name: text });
/** @public */
export type Status = Read<typeof readStatus>;

/** One bid. */
export const readOffer = record({
  id: wholeNumber,
  bid_amount: number,
  /** The amount finally agreed. */
  final_amount: number,
  /** Absent while nobody has bid. */
  bidder: record({ id: wholeNumber }),
  won: flag,
  /** There once the car is booked. */
  booking: record({ id: wholeNumber }),
});
export type Offer = Read<typeof readOffer>;

/** Where one amount stands in for another, 0 counts as absent. */
export const readAuction = record(
  {
    id: wholeNumber,
    /** "live", "upcoming" or "completed". */
    status: readStatus,
    start_time_in_seconds: number,
    end_time_in_seconds: number,
    /** For display only. */
    end_time: text,
    opening_offer: number,
    /** The step between two bids. */
    offer_jump: number,
    seller_expectations: number,
    highest_bid: number,
    highest_offer: readOffer,
    won_offer: readOffer,
    total_valid_offers: number,
    negotiation_id: wholeNumber,
    /** By the id of each bidder who was drawn into a negotiation. */
    negotiation_users: byId(record({ status: readStatus })),
    /** The dealer groups that it is offered to. */
    group_ids: listOf(wholeNumber),
    /** Only the back office's answer has it, not the live record. */
    admin_fee: number,
    inventory: readInventory,
  },
  'id',
);
export type Auction = Read<typeof readAuction> & {
  /** Added by the lists: it matches a buying preference of the bidder. */
  isPreferred?: boolean;
};
