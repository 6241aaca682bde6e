import type { Auction } from '../Records/Auction';
import type { Position } from '../Widgets/BidPriceCard';

export const getCurrentPrice = (auction: Auction) => auction.highest_bid || auction.opening_offer;

export function hasWon({ won_offer }: Auction, userId: number) {
  return Boolean(won_offer?.won) && won_offer?.bidder?.id === userId;
}

/** The live record of a sale may lack what the back office has told of it, such as its booking. */
export function withKnownSale(live: Auction | undefined, answered: Auction | undefined) {
  const [sale, known] = [live?.won_offer, answered?.won_offer];
  // Either may lack the id.
  const isSame = sale && known && (sale.id ?? known.id) === (known.id ?? sale.id);
  return live && isSame ? { ...live, won_offer: { ...known, ...sale } } : live;
}

/**
 * Where a bidder stands in an auction, for the list as for its page. Who leads decides: the own amount may lag behind an
 * automatic bid, or equal that of a rival who was first. The amounts only count where the record names no leader.
 */
export function positionOf(auction: Auction, userId: number, myBidAmount: number | undefined): Position {
  const { highest_bid, highest_offer } = auction;
  const leader = hasWon(auction, userId) ? userId : highest_offer?.bidder?.id;
  if (leader === userId) return 'leading';
  if (!myBidAmount || !highest_bid) return 'neutral';
  return leader === undefined && myBidAmount === highest_bid ? 'leading' : 'outbid';
}
