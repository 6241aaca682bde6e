import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IC_STAR } from '../Assets/Images';
import type { Auction } from '../Records/Auction';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { useTexts } from '../Translations/useTexts';
import { BidPriceCard } from './BidPriceCard';
import { Card } from './Card';
import { CarSpecCard, type SpecData } from './CarSpecCard';
import { CustomCountDownTimer } from './CustomCountDownTimer';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';
import { ListingImageView } from './ListingImageView';
import { usePriceTicker } from './usePriceTicker';

interface OfferListingCardProps {
  imageUrl: string | undefined;
  carName: string | undefined;
  specData: SpecData;
  /** It gives the countdown: to its end when `isLive`, else to its start. */
  auctionItem?: Auction;
  isLive?: boolean;
  currencyCode: string | undefined;
  sellerExpectations?: number;
  openingOffer?: number;
  highestOffer?: number;
  myBid?: number;
  /** The bidder holds the highest offer. `myBid` alone would not tell: it may lag behind, or equal a rival's. */
  isLeading?: boolean;
  /** 1, the upcoming list, shows the seller's expectation alone. */
  tabIndex?: number;
  isPreferred?: boolean;
  /** The smaller form of the bookings, with `itemAmount` in place of the bid. */
  bookingCard?: boolean;
  itemAmount?: number;
  hideCompete?: boolean;
  onCardPress: () => void;
  onStarPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One auction, or one booking, in a list. */
export function OfferListingCard({
  imageUrl,
  carName,
  specData,
  auctionItem,
  isLive,
  currencyCode,
  sellerExpectations,
  openingOffer,
  highestOffer,
  myBid,
  isLeading,
  tabIndex,
  isPreferred,
  bookingCard,
  itemAmount,
  hideCompete,
  onCardPress,
  onStarPress,
  style,
  testID,
}: OfferListingCardProps) {
  const t = useTexts();
  const { opacity, translateY } = usePriceTicker(auctionItem?.id, highestOffer);
  const endsAt = isLive ? auctionItem?.end_time_in_seconds : auctionItem?.start_time_in_seconds;
  const highest = isLeading ?? highestOffer === myBid;
  const hasCountdown = endsAt !== undefined && (isLive || !bookingCard);

  return (
    <Card style={style}>
      <Pressable role="link" testID={testID} onPress={() => onCardPress()} style={styles.content}>
        <View style={styles.row}>
          <ListingImageView
            imageUrl={imageUrl}
            assembly={specData.assembly}
            isCompeting={Boolean(myBid) && !hideCompete}
            style={bookingCard ? styles.smallPicture : styles.picture}
          />
          <View style={styles.details}>
            {carName ? (
              <CustomFontTextView numberOfLines={1} style={styles.name}>
                {carName}
              </CustomFontTextView>
            ) : null}
            <CarSpecCard data={specData} auction />
            <View style={styles.foot}>
              {hasCountdown ? (
                <CustomCountDownTimer endsAt={endsAt} isStart={!isLive} containerStyle={styles.countdown} />
              ) : null}
              {isPreferred ? (
                <Pressable
                  role="button"
                  aria-label={t('Headers.preferences')}
                  testID="auction-star"
                  hitSlop={10}
                  onPress={() => onStarPress?.()}
                  style={({ pressed }) => [styles.star, pressed && styles.pressed]}
                >
                  <Icon img={IC_STAR} size={15} />
                </Pressable>
              ) : null}
            </View>
          </View>
        </View>
        <BidPriceCard
          currencyCode={currencyCode}
          sellerExpectation={sellerExpectations}
          openingOffer={openingOffer}
          highestBid={highestOffer}
          myBidAmount={myBid}
          highest={highest}
          secondHighest={!highest}
          tabIndex={tabIndex}
          bookingCard={bookingCard}
          itemAmount={itemAmount}
          opacity={opacity}
          translateY={translateY}
        />
      </Pressable>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.small,
  },
  row: { flexDirection: 'row', gap: 7 },
  picture: { width: 135, height: 140 },
  smallPicture: { width: 113, height: 100 },
  details: { flex: 1, gap: MetricsSizes.small },
  name: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, lineHeight: 24 },
  foot: { flexDirection: 'row', marginTop: 'auto' },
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
