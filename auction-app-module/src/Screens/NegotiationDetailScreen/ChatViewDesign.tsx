/*
 * Renders one row prepared by `describeThread`: an optional day chip and a bubble with the sender,
 * an optional status, the amount and the time. Whose offer it is decides the side, the colour and
 * the wording. The sides are exported, so that the loading placeholder can line its bubbles up
 * with the real ones; they are worked out once, when the module loads.
 */
import { directed, inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { formatDate, getDateInDesiredFormat } from '../../Helpers/dates';
import { getOfferAmount, isBiddersOffer } from '../../Records/Negotiation';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { useClock } from '../../Time/useClock';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { NegotiationStatusChip } from '../../Widgets/NegotiationStatusChip';
import type { ChatRow } from './describeThread';

/** One offer as a chat bubble, under the chip of its day if it is the first. */
export function ChatViewDesign({ offer, hasDayChip, chip }: ChatRow) {
  const currencyCode = useCurrencyCode();
  // The condition sits inside the callback because a hook has to run on every render, chip or not.
  // The label is formed from the offer's date and the current time together, so it can change
  // while the chat stays open; `now` is scaled by 1000 for `formatDate`.
  const day = useClock(now => (hasDayChip ? formatDate(offer.created_at, now * 1000) : ''));
  // The test ID, side, colour and sender's name all follow from this one flag, so they can't
  // contradict each other.
  const isMine = isBiddersOffer(offer);
  return (
    <>
      {day ? (
        <CustomFontTextView testID="negotiation-day" style={styles.day}>
          {inOnePiece(day)}
        </CustomFontTextView>
      ) : null}
      <View
        testID={isMine ? 'offer-mine' : 'offer-sellers'}
        style={[
          styles.bubble,
          isMine ? bubbleSides.mine : bubbleSides.sellers,
          isMine ? styles.mine : styles.sellers,
        ]}
      >
        <View style={styles.line}>
          <CustomFontTextView style={styles.small}>{translate(isMine ? 'Me' : 'Seller')}</CustomFontTextView>
          {chip ? <NegotiationStatusChip status={chip} style={styles.status} /> : null}
        </View>
        <View style={styles.line}>
          <CustomFontTextView style={styles.amount}>
            {getFormattedAmount(getOfferAmount(offer), currencyCode)}
          </CustomFontTextView>
          <CustomFontTextView style={styles.small}>
            {inOnePiece(getDateInDesiredFormat(offer.created_at, 'h:mm A'))}
          </CustomFontTextView>
        </View>
      </View>
    </>
  );
}

/** The bidder's offers stand on the right in both languages. */
export const bubbleSides = StyleSheet.create({
  mine: { width: '70%', alignSelf: directed('flex-end', 'flex-start') },
  sellers: { width: '70%', alignSelf: directed('flex-start', 'flex-end') },
});

/**
 * `mine` and `sellers` here hold the colours alone; width and alignment belong to `bubbleSides`,
 * and a change there moves the placeholder as well. The day chip's radius of 12 is half its line
 * height of 24, which gives it round ends; `overflow` clips the background to that shape.
 */
const styles = StyleSheet.create({
  day: {
    alignSelf: 'center',
    paddingHorizontal: MetricsSizes.xxregular,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: FontSize.small,
    lineHeight: 24,
    color: Colors.lightBlack,
    backgroundColor: Colors.lightishGrey,
  },
  bubble: {
    paddingHorizontal: MetricsSizes.xxregular,
    paddingVertical: MetricsSizes.medium,
    borderRadius: 12,
  },
  mine: { backgroundColor: Colors.lightGreen },
  sellers: { backgroundColor: Colors.newNotifications },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The green chip has the bubble's own colour: its word stood out of line.
  status: { paddingHorizontal: 0, backgroundColor: 'transparent' },
  small: { fontSize: FontSize.small, lineHeight: 24, color: Colors.subtitleColor },
  amount: { fontFamily: FontFamily.semiBold, fontSize: FontSize.headerFontSize, lineHeight: 28 },
});
