import type { Auction } from '../Records/Auction';
import { getCurrentPrice } from './standing';

/** One step above the price. A record that lacks either gives no amount, which is 0. */
export function getStartAmount(auction: Auction) {
  const price = getCurrentPrice(auction);
  return price !== undefined && auction.offer_jump ? price + auction.offer_jump : 0;
}

/** The offer to beat. */
export const getFloorBase = (auction: Auction) =>
  auction.highest_offer?.bid_amount || auction.opening_offer || 0;

export const canLower = (amount: number, floorBase: number, step: number) => amount > floorBase + step;

export const isOfferPriceValid = (amount: number) => Number.isFinite(amount) && amount > 0;
