import { getAuctionDetails } from '../Api/auctions';
import { myAutoBidsNode } from '../Realtime/nodes';
import { readOnce } from '../Realtime/readOnce';
import type { AutoBid } from '../Records/UserLiveData';
import { changeKind, type ForCar } from '../Requests/changes';

interface Bid extends ForCar {
  userId: number;
  amount: number;
}

/** Named by the auction. Bids only ever rise, so one of this amount is the one that was sent. */
export const bidding = changeKind<Bid, { id: number; bidderId?: number }, 'found' | void>({
  name: 'bid',
  async look(auctionId) {
    const { highest_offer } = await getAuctionDetails(Number(auctionId));
    const { bid_amount: id, bidder } = highest_offer ?? {};
    return id === undefined ? [] : [{ id, bidderId: bidder?.id }];
  },
  isAsChosen: ({ id, bidderId }, { userId, amount }) => bidderId === userId && id === amount,
  resultOf: () => 'found',
});

export type AutoBidChoice = { autoBid: true; maximum: number } | { autoBid: false };

export const isAsChosen = (autoBid: AutoBid | undefined, choice: AutoBidChoice) =>
  choice.autoBid
    ? Boolean(autoBid?.is_active) && autoBid?.max_bid_amount === choice.maximum
    : !autoBid?.is_active;

/** Named by the user and the auction. */
export const autoBidding = changeKind<AutoBidChoice & ForCar, { id: string; autoBid?: AutoBid }, void>({
  name: 'automatic bid',
  async look(thing) {
    const [userId, auctionId = 0] = thing.split(' ').map(Number);
    const autoBids = await readOnce(myAutoBidsNode(userId));
    return [{ id: thing, autoBid: autoBids?.[auctionId] }];
  },
  isAsChosen: ({ autoBid }, choice) => isAsChosen(autoBid, choice),
  isRepeatable: true,
});
