import { Pressable, StyleSheet } from 'react-native';
import { IC_STAR } from '../../Assets/Images';
import { positionOf } from '../../Bidding/standing';
import { getNameOfCar } from '../../Helpers/carNames';
import type { Auction } from '../../Records/Auction';
import { useAuctionUser, useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { BidPriceCard } from '../../Widgets/BidPriceCard';
import { specDataOf } from '../../Widgets/CarSpecCard';
import { CustomCountDownTimer } from '../../Widgets/CustomCountDownTimer';
import { Icon } from '../../Widgets/Icon';
import { OfferListingCard } from '../../Widgets/OfferListingCard';
import { usePriceTicker } from '../../Widgets/usePriceTicker';
import { isLiveAuction } from './buildAuctionList';
import { useOpenAuction } from './useOpenAuction';

interface AuctionCardProps {
  auction: Auction;
  myBid: number | undefined;
  isPreferred: boolean;
  tabIndex: number;
  onStarPress: () => void;
}

/** An auction with the time to its end, or to its start, and the price in a colour that tells where the bidder stands. */
export function AuctionCard({ auction, myBid, isPreferred, tabIndex, onStarPress }: AuctionCardProps) {
  const currencyCode = useCurrencyCode();
  const openAuction = useOpenAuction();
  const user = useAuctionUser();
  const { id, highest_bid, inventory } = auction;
  const car = inventory?.inventoriable;
  const ticker = usePriceTicker(id, highest_bid);
  const isLive = isLiveAuction(auction);
  const endsAt = isLive ? auction.end_time_in_seconds : auction.start_time_in_seconds;

  return (
    <OfferListingCard
      testID={`auction-card-${id}`}
      imageUrl={inventory?.main_picture?.original}
      carName={getNameOfCar(car)}
      specData={specDataOf(car)}
      isCompeting={Boolean(myBid)}
      onCardPress={() => openAuction({ inventory: { ...auction, isPreferred }, auctionId: id })}
      prices={
        <BidPriceCard
          currencyCode={currencyCode}
          sellerExpectation={auction.seller_expectations}
          openingOffer={auction.opening_offer}
          highestBid={highest_bid}
          myBidAmount={myBid}
          position={user && positionOf(auction, user.id, myBid)}
          tabIndex={tabIndex}
          {...ticker}
        />
      }
    >
      {endsAt === undefined ? null : (
        <CustomCountDownTimer endsAt={endsAt} isStart={!isLive} containerStyle={styles.countdown} />
      )}
      {isPreferred ? (
        <Pressable
          role="button"
          aria-label={translate('Headers.preferences')}
          testID="auction-star"
          hitSlop={10}
          onPress={() => onStarPress()}
          style={({ pressed }) => [styles.star, pressed && styles.pressed]}
        >
          <Icon img={IC_STAR} size={15} />
        </Pressable>
      ) : null}
    </OfferListingCard>
  );
}

const styles = StyleSheet.create({
  countdown: { marginTop: 0 },
  // In line with the countdown's boxes.
  star: {
    width: 23,
    height: 23,
    marginTop: 6,
    marginLeft: 'auto',
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.starBackgroundColor,
  },
  pressed: { opacity: 0.4 },
});
