import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IC_PRICE_DOWN, IC_PRICE_UP } from '../Assets/Images';
import { getAmountSize, getFormattedAmount } from '../Helpers/amounts';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { type TextKey, translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';
import { TickingAmount } from './TickingAmount';
import type { PriceTicker } from './usePriceTicker';

interface BidPriceCardProps extends Partial<PriceTicker> {
  currencyCode: string | undefined;
  sellerExpectation?: number;
  openingOffer?: number;
  highestBid?: number;
  myBidAmount?: number;
  position?: Position;
  /** 1, the upcoming list, shows the seller's expectation alone. */
  tabIndex?: number;
  /** Shows `itemAmount`, the amount of a booking, in place of the bid. */
  bookingCard?: boolean;
  itemAmount?: number;
  /** The test id of the text that holds the price. */
  priceTestID?: string;
}

/** How a price is shown to a bidder in each position. */
export const PRICE_LOOKS = {
  neutral: {
    label: 'OfferDetail.currentBid',
    ground: Colors.screenGrayBackgroundColor,
    color: Colors.lightdarkGrey,
    arrow: undefined,
  },
  leading: {
    label: 'OfferDetail.higestBidTitle',
    ground: Colors.lightGreen,
    color: Colors.greenColor,
    arrow: IC_PRICE_UP,
  },
  outbid: {
    label: 'OfferDetail.currentBid',
    ground: Colors.lightRed,
    color: Colors.redColor,
    arrow: IC_PRICE_DOWN,
  },
} as const;

/** Where the bidder stands. Who has not bid is neutral. */
export type Position = keyof typeof PRICE_LOOKS;

/** What the seller hopes for, and beside it the price, in a colour that tells the bidder where they stand. */
export function BidPriceCard({
  currencyCode,
  sellerExpectation,
  openingOffer,
  highestBid,
  myBidAmount,
  position = 'neutral',
  tabIndex,
  bookingCard,
  itemAmount,
  opacity,
  translateY,
  priceTestID,
}: BidPriceCardProps) {
  const { label, ground, color, arrow } = PRICE_LOOKS[position];
  const amount = (value: number | undefined, tint: string, testID?: string) => (
    <CustomFontTextView
      testID={testID}
      numberOfLines={1}
      style={[styles.amount, { color: tint, fontSize: getAmountSize(value, FontSize.large) }]}
    >
      {getFormattedAmount(value, currencyCode)}
    </CustomFontTextView>
  );

  return (
    <View style={styles.card}>
      <PriceBox label="OfferDetail.sellerExpection" ground={Colors.lightPurple} testID="price-expected">
        {amount(sellerExpectation, Colors.blackShade)}
      </PriceBox>
      {tabIndex === 1 ? null : bookingCard ? (
        <PriceBox label="OfferDetail.bookingAmount" ground={PRICE_LOOKS.neutral.ground} testID="price-booked">
          {amount(itemAmount, PRICE_LOOKS.neutral.color)}
        </PriceBox>
      ) : (
        <PriceBox label={label} ground={ground} testID={`price-${position}`}>
          <TickingAmount opacity={opacity} translateY={translateY}>
            {amount(highestBid || openingOffer, color, priceTestID)}
            <Icon img={arrow} size={12} />
          </TickingAmount>
          {position === 'outbid' && (
            <CustomFontTextView numberOfLines={1} style={styles.myBid}>
              {translate('Bookings.mybid')}: {getFormattedAmount(myBidAmount, currencyCode)}
            </CustomFontTextView>
          )}
        </PriceBox>
      )}
    </View>
  );
}

function PriceBox({
  label,
  ground,
  testID,
  children,
}: {
  label: TextKey;
  ground: string;
  testID: string;
  children: ReactNode;
}) {
  return (
    <View testID={testID} style={[styles.box, { backgroundColor: ground }]}>
      <CustomFontTextView numberOfLines={1} style={styles.label}>
        {translate(label)}
      </CustomFontTextView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: MetricsSizes.medium },
  // High enough for the third line: nothing moves when the bidder is outbid.
  box: {
    flex: 1,
    height: 68,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: MetricsSizes.small,
  },
  label: { fontSize: FontSize.small, lineHeight: 18, color: Colors.subtitleColor },
  amount: { flexShrink: 1, fontFamily: FontFamily.semiBold, lineHeight: 24 },
  myBid: { fontSize: FontSize.extraSmall, lineHeight: 15, color: Colors.lightdarkGrey },
});
