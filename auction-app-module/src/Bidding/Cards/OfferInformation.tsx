import { StyleSheet } from 'react-native';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontSize } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { AdminFee } from '../../Widgets/AdminFee';
import { PRICE_LOOKS } from '../../Widgets/BidPriceCard';
import { CustomCountDownTimer } from '../../Widgets/CustomCountDownTimer';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { LivePriceCard } from '../LivePriceCard';
import { ActiveAutoBid } from './ActiveAutoBid';
import { BidButtons } from './BidButtons';
import type { CardProps } from './CardProps';
import { InlineCard } from './InlineCard';
import { priceByPosition, PriceLine } from './PriceLine';
import { StickyCard } from './StickyCard';

/** The card of a running auction. Its frame and its bar take the colour of a lead or a loss, to be read from afar. */
export function OfferInformation({ live, stickyView }: CardProps) {
  const currencyCode = useCurrencyCode();
  const { position } = live;
  const look = position === 'neutral' ? undefined : PRICE_LOOKS[position];

  const countdown = (
    <CustomCountDownTimer
      enlarge
      endsAt={live.cardState.end_time_in_seconds}
      containerStyle={styles.countdown}
    />
  );
  const actions = live.activeBidData ? (
    <ActiveAutoBid live={live} stickyView={stickyView} />
  ) : (
    <BidButtons live={live} />
  );

  return stickyView ? (
    <StickyCard
      price={<PriceLine price={priceByPosition(live)} ticker={live.ticker} />}
      time={countdown}
      buttons={actions}
      ground={look?.ground}
    />
  ) : (
    <InlineCard borderColor={look?.color}>
      <LivePriceCard live={live} priceTestID="auction-price" />
      <CustomFontTextView style={styles.hint}>{translate('OfferDetail.placeBidToWin')}</CustomFontTextView>
      {countdown}
      {actions}
      <AdminFee adminFee={live.adminFee} currencyCode={currencyCode} />
    </InlineCard>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: FontSize.small, color: Colors.subtitleColor, textAlign: 'center' },
  countdown: { alignSelf: 'center', marginTop: 0 },
});
