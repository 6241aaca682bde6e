import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../Theme/sizes';
import { Placeholder } from './Placeholder';
import { ShimmerCards } from './ShimmerCards';

interface AuctionShimmersProps {
  /**
   * Takes the smaller picture, 113 by 100 in place of 135 by 140.
   */
  bookingCard?: boolean;
  /**
   * Adds four squares, one for each unit of the countdown.
   */
  timerPlaceHolder?: boolean;
}

/** Stands for a list of `OfferListingCard`s, in their measures: nothing jumps when they come. */
export function AuctionShimmers({ bookingCard, timerPlaceHolder }: AuctionShimmersProps) {
  // One element used twice below, which React allows because elements are never changed.
  const specs = (
    <View style={styles.row}>
      <Placeholder width={60} height={10} />
      <Placeholder width={60} height={10} />
    </View>
  );
  return (
    <ShimmerCards testID="auction-shimmers">
      <View style={styles.row}>
        <Placeholder width={bookingCard ? 113 : 135} height={bookingCard ? 100 : 140} radius={6} />
        <View style={styles.details}>
          <Placeholder width={180} height={10} />
          {specs}
          {specs}
          {timerPlaceHolder ? (
            <View style={styles.row}>
              {[0, 1, 2, 3].map(unit => (
                <Placeholder key={unit} width={30} height={30} />
              ))}
            </View>
          ) : null}
        </View>
      </View>
      <View style={styles.prices}>
        <Placeholder width="49%" height={68} radius={6} />
        <Placeholder width="49%" height={68} radius={6} />
      </View>
    </ShimmerCards>
  );
}

/**
 * The price boxes take 49% each, so `space-between` leaves 2% between them. Their height of 68 is
 * that of the boxes in `BidPriceCard` and has to change with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.regular },
  details: { flex: 1, gap: 18, paddingTop: MetricsSizes.medium },
  prices: { flexDirection: 'row', justifyContent: 'space-between' },
});
