import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { type TextKey, translate } from '../../Translations/translate';
import { AdminFee } from '../../Widgets/AdminFee';
import { AuctionEndedMessage } from '../../Widgets/AuctionEndedMessage';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { LivePriceCard } from '../LivePriceCard';
import { statusOf } from '../statusOf';
import type { CardProps } from './CardProps';
import { InlineCard } from './InlineCard';
import { type Price, PriceLine } from './PriceLine';
import { StickyCard } from './StickyCard';

interface OutcomeCardProps extends CardProps {
  /** The price that the bar at the foot of the screen shows. */
  price: Price;
  buttons: ReactNode;

  // This and what follows: the parts of the card within the page, from top to bottom.
  statusColor: string;
  messageAbove?: TextKey;
  amount: number | undefined;
  messageBelow?: TextKey;
  /** Where the time of the end stands: over the buttons, or under them in place of the admin fee. */
  ended?: 'above' | 'below';
}

/** The two layouts of every card of an auction that is over. */
export function OutcomeCard(props: OutcomeCardProps) {
  const { live, stickyView, price, buttons, statusColor, messageAbove, amount, messageBelow, ended } = props;
  const status = statusOf(live);
  const currencyCode = useCurrencyCode();
  const endedMessage = (
    <AuctionEndedMessage time={live.cardState.end_time} lines={stickyView ? 2 : undefined} />
  );

  if (stickyView)
    return <StickyCard price={<PriceLine price={price} />} time={endedMessage} buttons={buttons} />;

  const message = (key: TextKey | undefined) =>
    key && <CustomFontTextView style={styles.message}>{translate(key)}</CustomFontTextView>;
  return (
    <InlineCard>
      <LivePriceCard live={live} priceTestID="auction-price" />
      <View style={styles.outcome}>
        <CustomFontTextView style={[styles.status, { color: statusColor }]}>
          {status && translate(status)}
        </CustomFontTextView>
        {message(messageAbove)}
        <CustomFontTextView testID="outcome-amount" style={styles.amount}>
          {getFormattedAmount(amount, currencyCode)}
        </CustomFontTextView>
        {message(messageBelow)}
        {ended === 'above' && <View style={styles.ended}>{endedMessage}</View>}
      </View>
      {buttons}
      {ended === 'below' ? (
        <View style={styles.ended}>{endedMessage}</View>
      ) : (
        <AdminFee adminFee={live.adminFee} currencyCode={currencyCode} />
      )}
    </InlineCard>
  );
}

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: MetricsSizes.small, marginTop: MetricsSizes.small },
  status: { fontFamily: FontFamily.semiBold, textAlign: 'center' },
  message: { maxWidth: '80%', fontSize: FontSize.small, color: Colors.subtitleColor, textAlign: 'center' },
  amount: { fontFamily: FontFamily.semiBold, fontSize: FontSize.extraLargexx, textAlign: 'center' },
  // The message brings margins of its own.
  ended: { marginVertical: -MetricsSizes.medium },
});
