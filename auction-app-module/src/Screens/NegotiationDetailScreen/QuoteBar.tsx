/*
 * Shows a labelled amount in one line and offers the same words as a single spoken text. Label and
 * amount come ready from `describeThread`; only translation and currency formatting happen here.
 */
import { Spoken } from '@sellvane/platform/Spoken';
import { StyleSheet } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import type { Quote } from './describeThread';

/** The amount that "Accept" binds the bidder to, or has bound them to. */
export function QuoteBar({ label, amount }: Quote) {
  const currencyCode = useCurrencyCode();
  // Formatted once, so that the figure on the screen and the one read aloud are the same.
  const price = getFormattedAmount(amount, currencyCode);
  // Label and price are joined into one string for `Spoken`, so the amount isn't announced apart
  // from what it means.
  return (
    <Spoken text={`${translate(label)} ${price}`} testID="negotiation-quote" style={styles.bar}>
      <CustomFontTextView style={styles.label}>{translate(label)}</CustomFontTextView>
      <CustomFontTextView style={styles.amount}>{price}</CustomFontTextView>
    </Spoken>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontFamily: FontFamily.semiBold, fontSize: FontSize.small, color: Colors.subtitleColor },
  amount: { fontFamily: FontFamily.bold, fontSize: FontSize.extraLarge, lineHeight: 30 },
});
