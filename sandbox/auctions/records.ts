/*
 * Turns the internal auction, bid, sale, negotiation and alert objects into the field names and
 * shapes that the app reads. The functions change nothing and draw no ids: what has no id of its
 * own gets one derived from the auction or negotiation, so repeated calls agree. Larger records
 * are put together from smaller ones, with `inventoryRecord` shared by the auction and the won
 * offer.
 */
import { gulfTime, SECOND } from '../world/dates';
import { leadingBid } from './bidding';
import { makeNameOf, picturesOf, titleOf, trimOf } from './cars';
import { STATUS_IDS } from './haggling';
import type { NegotiatedAuction } from './moves';
import { SELLER_ID } from './parties';
import type { Alert, AlertKind, Auction, AutomaticBid, Bid, NegotiationStatus, Sale } from './types';

/** What the app reads, in answers and in the realtime database alike. Addresses lack their origin until they are sent. */

export const inventoryIdOf = (auctionId: number) => auctionId - 24_282;

/**
 * The car's id follows from the auction's: auction 30,000 has inventory 5,718 and reference
 * `CAR-5718`. An engine capacity of 1998 is sent both as "1998" and, in litres with one decimal,
 * as "2.0L".
 */
export function inventoryRecord(auction: Auction) {
  const { car } = auction;
  const pictures = picturesOf(car).map(url => ({ original: url, main: url, gallerythumb: url }));
  const location = { address: car.yard.address };
  return {
    id: inventoryIdOf(auction.id),
    full_title: titleOf(car),
    main_picture: pictures[0],
    pictures,
    city: { name: car.yard.city },
    location,
    inventoriable: {
      reference_number: `CAR-${inventoryIdOf(auction.id)}`,
      model_year: car.year,
      make: { id: car.make.id, select_value: makeNameOf(car.make) },
      model: { id: car.model.id, select_value: car.model.name },
      variant: { select_value: trimOf(car) },
      mileage: String(car.kilometers),
      transmission: 'Automatic',
      assembly: { name: car.assembly },
      engine_capacity: String(car.engineCapacity),
      engine: `${(car.engineCapacity / 1000).toFixed(1)}L`,
      registration_city: { name: car.yard.city },
      location,
      main_picture: pictures[0],
    },
  };
}

export const bidRecord = ({ id, bidderId, amount }: Bid) => ({
  id,
  bid_amount: amount,
  final_amount: amount,
  bidder: { id: bidderId },
});

/**
 * `won` stays false while a sale awaits the seller's confirmation. `settle` makes such a sale on
 * "accepted" and a final one on "won"; a bid that meets the expectation is final at once.
 */
const saleRecord = ({ id, bidderId, amount, isFinal, bookingId }: Sale) => ({
  id,
  won: isFinal,
  final_amount: amount,
  bidder: { id: bidderId },
  booking: bookingId ? { id: bookingId } : null,
});

const statusRecord = (slug: NegotiationStatus) => ({ id: STATUS_IDS[slug], slug });

/**
 * Without bids `highest_bid` is 0 but `highest_offer` is null. The sale and negotiation fields
 * stay null until those exist, and `negotiation_users` is keyed by the bidder's id. Start and end
 * are rounded down to whole seconds.
 */
export function auctionRecord(auction: Auction) {
  const { negotiation, sale } = auction;
  const bid = leadingBid(auction);
  return {
    id: auction.id,
    status: { slug: auction.status },
    start_time_in_seconds: Math.floor(auction.startsAt / SECOND),
    end_time_in_seconds: Math.floor(auction.endsAt / SECOND),
    end_time: gulfTime(auction.endsAt),
    opening_offer: auction.opening,
    offer_jump: auction.step,
    seller_expectations: auction.expectation,
    highest_bid: bid?.amount ?? 0,
    highest_offer: bid ? bidRecord(bid) : null,
    won_offer: sale && saleRecord(sale),
    negotiation_id: negotiation && negotiation.id,
    negotiation_users: negotiation && {
      [negotiation.bidderId]: { status: statusRecord(negotiation.status) },
    },
    group_ids: auction.groupIds,
    inventory: inventoryRecord(auction),
  };
}

/** What the booking starts from. */
export const wonOfferRecord = (auction: Auction, sale: Sale) => ({
  ...saleRecord(sale),
  auction: {
    id: auction.id,
    valid_offers_count: auction.bids.length,
    highest_bid: leadingBid(auction)?.amount,
  },
  inventory: inventoryRecord(auction),
});

export const automaticBidRecord = ({ id, isActive, maximum }: AutomaticBid) => ({
  id,
  is_active: isActive,
  max_bid_amount: maximum,
});

/**
 * Offer ids count up from `firstOfferId`: negotiation 250 gives 250000, 250001 and so on by
 * default, whereas the realtime nodes pass 1 and get 1, 2. They stay stable because `makeOffer`
 * only appends; inserting or removing an offer would renumber the later ones. By default, ids of
 * neighbouring negotiations stay apart up to a thousand offers.
 */
export function negotiationRecord(auction: NegotiatedAuction, firstOfferId = auction.negotiation.id * 1000) {
  // `offers[0]` can be read unchecked because `endAuction` opens a negotiation with the bidder's
  // highest bid already in it.
  const { id, bidderId, status, offers } = auction.negotiation;
  return {
    id,
    status: statusRecord(status),
    started_by_id: bidderId,
    created_at: gulfTime(offers[0].at),
    negotiation_jump: auction.step,
    initial_seller_expectation: auction.expectation,
    admin_fee: auction.adminFee,
    auction: { id: auction.id },
    negotiation_offers: offers.map(({ by, amount, at }, i) => ({
      id: firstOfferId + i,
      negotiation_offer_type: by === 'bidder' ? 'Buying' : 'Selling',
      amount,
      negotiated_bid: amount,
      owner: { id: by === 'bidder' ? bidderId : SELLER_ID },
      created_at: gulfTime(at),
    })),
  };
}

/**
 * The source, then the notification type. Negotiation alerts have no type, so their
 * `notification_type` is undefined.
 */
const ALERT_TYPES: Record<AlertKind, [source: string, type?: string]> = {
  started: ['Auction', 'auction_started'],
  extended: ['Auction', 'auction_extended'],
  outbid: ['Auction', 'second_highest'],
  ended: ['Auction', 'auction_ended'],
  won: ['Auction', 'auction_won'],
  negotiation: ['Negotiation'],
  manager: ['AuctionUser', 'dre_assigned'],
};

/**
 * An alert without an auction has no inventory either: the `&&` passes the missing id on instead
 * of subtracting from it.
 */
export function alertRecord({ id, kind, heading, text, auctionId, negotiationId, at, isRead }: Alert) {
  const [source, type] = ALERT_TYPES[kind];
  return {
    id,
    is_read: isRead,
    source_type: source,
    created_at: gulfTime(at),
    payload: {
      headings: { en: heading },
      contents: { en: text },
      data: {
        notification_type: type,
        id: negotiationId,
        auction_id: auctionId,
        inventoriable_id: auctionId && inventoryIdOf(auctionId),
      },
    },
  };
}
