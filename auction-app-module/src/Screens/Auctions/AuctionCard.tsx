import { getNameOfCar } from '../../Helpers/carNames';
import type { Auction } from '../../Records/Auction';
import { useAuctionUser, useCurrencyCode } from '../../State/hooks';
import { specDataOf } from '../../Widgets/CarSpecCard';
import { OfferListingCard } from '../../Widgets/OfferListingCard';
import { isLiveAuction } from './buildAuctionList';
import { useOpenAuction } from './useOpenAuction';

interface AuctionCardProps {
  auction: Auction;
  myBid: number | undefined;
  isPreferred: boolean;
  tabIndex: number;
  onStarPress: () => void;
}

export function AuctionCard({ auction, myBid, isPreferred, tabIndex, onStarPress }: AuctionCardProps) {
  const currencyCode = useCurrencyCode();
  const openAuction = useOpenAuction();
  const userId = useAuctionUser()?.id;
  const leaderId = auction.highest_offer?.bidder?.id;
  const car = auction.inventory?.inventoriable;
  return (
    <OfferListingCard
      testID={`auction-card-${auction.id}`}
      imageUrl={auction.inventory?.main_picture?.original}
      carName={getNameOfCar(car)}
      specData={specDataOf(car)}
      auctionItem={auction}
      isLive={isLiveAuction(auction)}
      currencyCode={currencyCode}
      sellerExpectations={auction.seller_expectations}
      openingOffer={auction.opening_offer}
      highestOffer={auction.highest_bid}
      myBid={myBid}
      isLeading={leaderId === undefined ? undefined : leaderId === userId}
      tabIndex={tabIndex}
      isPreferred={isPreferred}
      onStarPress={onStarPress}
      onCardPress={() => openAuction({ inventory: { ...auction, isPreferred }, auctionId: auction.id })}
    />
  );
}
