import { StyleSheet, View } from 'react-native';
import { IC_CIRCLED_INFO } from '../../Assets/Images';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { AdminFee } from '../../Widgets/AdminFee';
import { BidPriceCard } from '../../Widgets/BidPriceCard';
import { CustomCountDownTimer } from '../../Widgets/CustomCountDownTimer';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import type { CardProps } from './CardProps';
import { InlineCard } from './InlineCard';
import { PriceLine } from './PriceLine';
import { StickyCard } from './StickyCard';

export function UpcomingDetailCard({ live: { cardState, adminFee }, stickyView }: CardProps) {
  const currencyCode = useCurrencyCode();
  const expected = cardState.seller_expectations;

  const countdown = (
    <View style={styles.countdown}>
      <CustomFontTextView style={styles.caption}>{translate('OfferDetail.upcomingText')}</CustomFontTextView>
      <CustomCountDownTimer enlarge isPrimary endsAt={cardState.start_time_in_seconds} />
    </View>
  );

  return stickyView ? (
    <StickyCard
      price={<PriceLine price={{ label: 'OfferDetail.sellerExpection', amount: expected }} />}
      time={countdown}
    />
  ) : (
    <InlineCard>
      <BidPriceCard tabIndex={1} currencyCode={currencyCode} sellerExpectation={expected} />
      {countdown}
      <View style={styles.strip}>
        <Icon img={IC_CIRCLED_INFO} size={16} tintColor={Colors.lightdarkGrey} />
        <CustomFontTextView style={styles.message}>
          {translate('OfferDetail.upcomingMessage')}
        </CustomFontTextView>
      </View>
      <AdminFee adminFee={adminFee} currencyCode={currencyCode} />
    </InlineCard>
  );
}

const styles = StyleSheet.create({
  countdown: { alignItems: 'center', marginTop: MetricsSizes.small },
  caption: { fontSize: FontSize.small, color: Colors.imagesTintColor },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    padding: MetricsSizes.regular,
    borderRadius: 6,
    backgroundColor: Colors.screenGrayBackgroundColor,
  },
  message: { flex: 1, fontSize: FontSize.small, color: Colors.lightdarkGrey },
});
