import { useCurrencyCode } from '../State/hooks';
import { BidPriceCard } from '../Widgets/BidPriceCard';
import type { LiveAuction } from './useLiveAuction';

export function LivePriceCard({ live, priceTestID }: { live: LiveAuction; priceTestID: string }) {
  const { cardState, position, myBidAmount, ticker, offerState } = live;
  return (
    <BidPriceCard
      currencyCode={useCurrencyCode()}
      sellerExpectation={cardState.seller_expectations}
      openingOffer={cardState.opening_offer}
      highestBid={cardState.highest_bid}
      myBidAmount={myBidAmount}
      position={position}
      priceTestID={priceTestID}
      {...(offerState === 'live' && ticker)}
    />
  );
}
