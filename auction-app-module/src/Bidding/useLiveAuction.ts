import { auctionNode, negotiationNode, userDataNode } from '../Realtime/nodes';
import { useLive, useLiveByIds } from '../Realtime/useLive';
import type { Auction } from '../Records/Auction';
import type { Negotiation } from '../Records/Negotiation';
import type { AutoBid } from '../Records/UserLiveData';
import type { AuctionUser } from '../State/AuctionStore';
import { useAuctionUser } from '../State/hooks';
import type { Position } from '../Widgets/BidPriceCard';
import { type PriceTicker, usePriceTicker } from '../Widgets/usePriceTicker';
import { getNegotiationStatus, getOfferState, type OfferState } from './offerState';
import { positionOf, withKnownSale } from './standing';
import { type Bidding, useBidding } from './useBidding';

/** An auction as one bidder sees it at this moment. */
export interface LiveAuction {
  cardState: Auction;
  user: AuctionUser;
  offerState: OfferState | undefined;
  position: Position;
  myBidAmount: number | undefined;
  /** The bidder's automatic bid, while it is at work. */
  activeBidData: AutoBid | undefined;
  myNegotiationId: number | undefined;
  /** The negotiation that the auction itself names. */
  negotiation: Negotiation | undefined;
  adminFee: number | undefined;
  ticker: PriceTicker;
  bidding: Bidding;
}

interface Options extends Pick<Auction, 'isPreferred'> {
  /** What the back office has answered: the live record lacks some of it. */
  answered?: Auction;
  /** The part of the app that analytics counts a bid for. */
  area?: string;
}

/**
 * Follows one auction for a screen that shows it, and lets the user bid in it. `live` is there from the first
 * delivery on. Answers to bids change nothing here: what they did comes back through the listeners.
 */
export function useLiveAuction(auctionId: number | undefined, { answered, isPreferred, area }: Options) {
  const user = useAuctionUser();
  const { value, isLoading, hasFailed } = useLive(auctionNode(auctionId));
  const cardState = withKnownSale(value, answered);
  const mine = useLive(userDataNode(auctionId && user?.id));
  const userData = mine.value;

  const myNegotiationId =
    cardState && userData?.negotiation_auctions?.[cardState.id]?.negotiation?.negotiation_id;
  const isNegotiating = cardState && user && getNegotiationStatus(cardState, user.id);
  const { values: negotiationData } = useLiveByIds(
    isNegotiating ? [myNegotiationId, cardState.negotiation_id] : [],
    negotiationNode,
  );
  const negotiationOf = (id: number | undefined) => (id === undefined ? undefined : negotiationData[id]);

  const offerState = cardState && user && getOfferState(cardState, user.id, negotiationOf(myNegotiationId));
  const myBidAmount = cardState && userData?.my_offers?.[cardState.id]?.bid_amount;
  const autoBid = cardState && userData?.my_auto_bids?.[cardState.id];
  const ticker = usePriceTicker(cardState?.id, cardState?.highest_bid);
  const bidding = useBidding(
    cardState && user && offerState === 'live'
      ? { cardState, user, myBidAmount, autoBid, isPreferred, area }
      : undefined,
  );

  // Without the bidder's own node, a lost lead would show as no bid at all.
  const live: LiveAuction | undefined =
    cardState && user && !mine.isLoading
      ? {
          cardState,
          user,
          offerState,
          position: positionOf(cardState, user.id, myBidAmount),
          myBidAmount,
          activeBidData: autoBid?.is_active ? autoBid : undefined,
          myNegotiationId,
          negotiation: negotiationOf(cardState.negotiation_id),
          adminFee: answered?.admin_fee,
          ticker,
          bidding,
        }
      : undefined;

  return {
    live,
    /** The database knows no such auction. */
    isAbsent: !isLoading && !hasFailed && !cardState,
    hasFailed: hasFailed || mine.hasFailed,
  };
}
