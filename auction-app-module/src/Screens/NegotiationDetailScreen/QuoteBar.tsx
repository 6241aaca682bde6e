import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { useTexts } from '../../Translations/useTexts';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import type { Quote } from './describeThread';

/** The amount that "Accept" binds the bidder to, or has. */
export function QuoteBar({ label, amount }: Quote) {
  const t = useTexts();
  const currencyCode = useCurrencyCode();
  return (
    <View testID="negotiation-quote" aria-live="polite" style={styles.bar}>
      <CustomFontTextView style={styles.label}>{t(label)}</CustomFontTextView>
      <CustomFontTextView style={styles.amount}>
        {getFormattedAmount(amount, currencyCode)}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontFamily: FontFamily.semiBold, fontSize: FontSize.small, color: Colors.subtitleColor },
  amount: { fontFamily: FontFamily.bold, fontSize: FontSize.extraLarge, lineHeight: 30 },
});
