/*
 * Tells when an auction ended, as a translated label followed by the formatted date. Both go into
 * a single text, joined by a blank, or by a line break when `lines` is set. An empty date is
 * filtered out before joining, so no separator is left hanging.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet } from 'react-native';
import { getInvoiceTransactionDate } from '../Helpers/dates';
import { Colors } from '../Theme/Colors';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';

interface AuctionEndedMessageProps {
  time: string | undefined;
  /** Puts the date on a line of its own; both stand at the end edge, or with `leftAlign` at the start. */
  lines?: 2;
  leftAlign?: boolean;
}

export function AuctionEndedMessage({ time, lines, leftAlign }: AuctionEndedMessageProps) {
  const date = inOnePiece(getInvoiceTransactionDate(time, 'll', 'h:mm A'));
  // `leftAlign` counts only together with `lines`; a message on one line is centred regardless.
  const textAlign = !lines ? 'center' : leftAlign ? 'left' : 'right';
  return (
    <CustomFontTextView style={[styles.message, { textAlign }]}>
      {[translate('Bookings.endDateTime'), date].filter(Boolean).join(lines ? '\n' : ' ')}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  message: {
    marginTop: MetricsSizes.regular,
    marginBottom: MetricsSizes.medium,
    fontSize: FontSize.small,
    color: Colors.imagesTintColor,
  },
});
