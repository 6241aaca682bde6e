import { useCurrencyCode } from '../State/hooks';
import { BidPriceCard } from '../Widgets/BidPriceCard';
import type { LiveAuction } from './useLiveAuction';

export function LivePriceCard({ live, priceTestID }: { live: LiveAuction; priceTestID: string }) {
  const { cardState, standing, ticker, offerState } = live;
  return (
    <BidPriceCard
      currencyCode={useCurrencyCode()}
      sellerExpectation={cardState.seller_expectations}
      openingOffer={cardState.opening_offer}
      highestBid={cardState.highest_bid}
      myBidAmount={standing.myBidAmount}
      highest={standing.highest}
      secondHighest={standing.secondHighest}
      priceTestID={priceTestID}
      {...(offerState === 'live' && ticker)}
    />
  );
}
