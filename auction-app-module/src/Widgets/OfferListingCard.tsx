import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { Card } from './Card';
import { CarSpecCard, type SpecData } from './CarSpecCard';
import { CustomFontTextView } from './CustomFontTextView';
import { ListingImageView } from './ListingImageView';

interface OfferListingCardProps {
  imageUrl: string | undefined;
  carName: string | undefined;
  specData: SpecData;
  /** The bidder has bid on it. */
  isCompeting?: boolean;
  /** The smaller form of the bookings. */
  bookingCard?: boolean;
  /** A `BidPriceCard`. */
  prices: ReactNode;
  onCardPress: () => void;
  testID?: string;
  /** Below what is told of the car. */
  children?: ReactNode;
}

/** One auction, or one booking, in a list. */
export function OfferListingCard({
  imageUrl,
  carName,
  specData,
  isCompeting = false,
  bookingCard,
  prices,
  onCardPress,
  testID,
  children,
}: OfferListingCardProps) {
  return (
    <Card>
      <Pressable role="link" testID={testID} onPress={() => onCardPress()} style={styles.content}>
        <View style={styles.row}>
          <ListingImageView
            imageUrl={imageUrl}
            assembly={specData.assembly}
            isCompeting={isCompeting}
            style={bookingCard ? styles.smallPicture : styles.picture}
          />
          <View style={styles.details}>
            {carName ? (
              <CustomFontTextView numberOfLines={1} style={styles.name}>
                {carName}
              </CustomFontTextView>
            ) : null}
            <CarSpecCard data={specData} auction />
            <View style={styles.foot}>{children}</View>
          </View>
        </View>
        {prices}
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
});
