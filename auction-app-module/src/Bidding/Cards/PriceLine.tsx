import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getAmountSize, getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { type TextKey, translate } from '../../Translations/translate';
import { PRICE_LOOKS } from '../../Widgets/BidPriceCard';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { TickingAmount } from '../../Widgets/TickingAmount';
import type { PriceTicker } from '../../Widgets/usePriceTicker';
import { getCurrentPrice } from '../standing';
import type { LiveAuction } from '../useLiveAuction';

export interface Price {
  label: TextKey;
  amount: number | undefined;
  color?: string;
  arrow?: ImageSourcePropType;
  /** The bidder's own bid, shown under the higher price that has beaten it. */
  beatenBid?: number;
}

/** The auction's price in the look of the bidder's position. */
export function priceByPosition({ cardState, position, myBidAmount }: LiveAuction): Price {
  const { label, color, arrow } = PRICE_LOOKS[position];
  return {
    label,
    arrow,
    amount: getCurrentPrice(cardState),
    color: position === 'neutral' ? Colors.black : color,
    beatenBid: position === 'outbid' ? myBidAmount : undefined,
  };
}

/** A caption over an amount, at the start of a sticky card. */
export function PriceLine({ price, ticker }: { price: Price; ticker?: PriceTicker }) {
  const currencyCode = useCurrencyCode();
  const { label, amount, color = Colors.black, arrow, beatenBid } = price;
  const look = { color, fontSize: getAmountSize(amount, FontSize.headerFontSize) };
  return (
    <View style={styles.block}>
      <CustomFontTextView style={styles.small}>{translate(label)}</CustomFontTextView>
      <TickingAmount {...ticker}>
        <CustomFontTextView testID="sticky-price" numberOfLines={1} style={[styles.amount, look]}>
          {getFormattedAmount(amount, currencyCode)}
        </CustomFontTextView>
        <Icon img={arrow} size={15} />
      </TickingAmount>
      {beatenBid ? (
        <CustomFontTextView numberOfLines={1} style={styles.small}>
          {translate('Bookings.mybid')}: {getFormattedAmount(beatenBid, currencyCode)}
        </CustomFontTextView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1 },
  small: { fontSize: FontSize.small, lineHeight: 18, color: Colors.lightdarkGrey },
  amount: { fontFamily: FontFamily.semiBold, lineHeight: 26 },
});
