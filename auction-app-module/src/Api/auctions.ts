/*
 * The calls to the back office about single auctions: reading one, and bidding on it by hand or
 * automatically. Each pairs a method and a path with the reader that `callBackOffice` is given for
 * the answer. No state is kept between them.
 */
import { flag, record, text } from '@sellvane/platform/readers';
import { GET, POST, PUT } from '../Client/performRequest';
import { readAuction, readOffer } from '../Records/Auction';
import { readInspectionReport } from '../Records/InspectionReport';
import { at, callBackOffice, field, readMessage } from './callBackOffice';

/** Has what the live record lacks: all pictures and the admin fee. */
export const getAuctionDetails = (auctionId: number) =>
  callBackOffice(GET, at`api/auction/auctions/${auctionId}/light`, field('auction', readAuction));

/** @public */
export const getAuctionDetailsForNegotiation = (auctionId: number) =>
  callBackOffice(GET, at`api/auction/auctions/${auctionId}`, field('auction', readAuction));

export const getReportDataForAuctionDetail = (auctionId: number) =>
  callBackOffice(GET, at`api/auction/auctions/${auctionId}/report`, field('report', readInspectionReport));

interface Bid {
  amount: number;
  user_id: number;
  auction_id: number;
  is_preferred?: boolean;
}

/** A bid is taken only when the answer says so. */
const readTakenBid = record({ success: flag, message: text, offer: readOffer }, 'success');

/**
 * Translates the names: `user_id` is sent as `bidder_id` and `amount` as `bid_amount`.
 */
export const placeAnOffer = ({ amount, user_id, auction_id, is_preferred }: Bid) =>
  callBackOffice(POST, at`api/auction/offers`, readTakenBid, {
    offer: { bidder_id: user_id, bid_amount: amount, auction_id, is_preferred },
  });

/**
 * Unlike `placeAnOffer`, takes the body in the shape in which it is sent, already wrapped in
 * `auto_bid`.
 */
export const createAutoBid = (body: {
  auto_bid: { max_bid_amount: number; auction_id: number; is_preferred?: boolean };
}) => callBackOffice(POST, at`api/auction/auto_bids`, readMessage, body);

/**
 * Switches an existing automatic bid on or off. It is found by its own id, not the auction's, and
 * its body type has no room for a new maximum.
 */
export const updateAutoBid = (body: { auto_bid: { is_active: boolean } }, autoBidId: number) =>
  callBackOffice(PUT, at`api/auction/auto_bids/${autoBidId}`, readMessage, body);
