import type { Auction } from '../Records/Auction';
import type { UserLiveData } from '../Records/UserLiveData';

export const getCurrentPrice = (auction: Auction) => auction.highest_bid || auction.opening_offer;

export function hasWon({ won_offer }: Auction, userId: number) {
  return Boolean(won_offer?.won) && won_offer?.bidder?.id === userId;
}

/** The live record of a sale may lack what the back office has told of it, such as its booking. */
export function withKnownSale(live: Auction | undefined, answered: Auction | undefined) {
  const [sale, known] = [live?.won_offer, answered?.won_offer];
  return live && sale && known?.id === sale.id ? { ...live, won_offer: { ...known, ...sale } } : live;
}

/** Where a bidder stands in an auction. Once they have won it, the winning offer counts as the highest. */
export function getStanding(auction: Auction, userId: number, userData: UserLiveData | undefined) {
  const myBidAmount = userData?.my_offers?.[auction.id]?.bid_amount;
  const leader = hasWon(auction, userId) ? userId : auction.highest_offer?.bidder?.id;
  const noBid = leader === undefined;
  const highest = leader === userId;
  // An earlier automatic bid beats a bid of the same amount.
  const secondHighest = Boolean(myBidAmount) && (myBidAmount !== auction.highest_bid || (!noBid && !highest));
  const position = highest ? 'leading' : secondHighest && !noBid ? 'outbid' : 'neutral';
  return { myBidAmount, highest, secondHighest, position } as const;
}

export type Standing = ReturnType<typeof getStanding>;
