import { Pressable, StyleSheet, View } from 'react-native';
import { AutoBidPulse } from '../../Animations/AutoBidPulse';
import { IC_PAUSE } from '../../Assets/Images';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { Spinner } from '../../Widgets/Spinner';
import type { CardProps } from './CardProps';

/** Takes the place of the bid buttons while the back office bids for the bidder. */
export function ActiveAutoBid({ live: { activeBidData, bidding }, stickyView }: CardProps) {
  const currencyCode = useCurrencyCode();
  const size = stickyView && styles.small;
  return (
    <View style={[styles.block, stickyView && styles.oneLine]}>
      <View style={styles.row}>
        <AutoBidPulse />
        <CustomFontTextView testID="auto-bid-maximum" style={size}>
          {translate('OfferDetail.maxLimit')}
          <CustomFontTextView style={[styles.strong, size]}>
            {getFormattedAmount(activeBidData?.max_bid_amount, currencyCode)}
          </CustomFontTextView>
        </CustomFontTextView>
      </View>
      <Pressable
        role="button"
        testID="pause-auto-bid"
        hitSlop={12}
        style={styles.row}
        onPress={bidding.handleAutoBidBottomSheet}
      >
        {bidding.autoBidLoading ? <Spinner size={16} /> : <Icon img={IC_PAUSE} size={16} />}
        <CustomFontTextView style={[styles.strong, styles.link, size]}>
          {translate('OfferDetail.pauseAutoBid')}
        </CustomFontTextView>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: MetricsSizes.buttonHeight, alignItems: 'center', gap: MetricsSizes.medium },
  oneLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'space-between',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.small },
  small: { fontSize: FontSize.small },
  strong: { fontFamily: FontFamily.semiBold },
  link: { color: Colors.primary },
});
