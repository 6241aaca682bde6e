import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import type { BookingExpense } from '../../Records/Booking';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontSize } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { shared } from './styles';

/** A fee with its price, and the list price where that is higher. */
export function ExpenseLine({ name, price = 0, booking_service }: BookingExpense) {
  const currencyCode = useCurrencyCode();
  const listPrice = booking_service?.price ?? 0;
  return (
    <View style={[shared.row, styles.line]}>
      <CustomFontTextView style={shared.fill}>{name}</CustomFontTextView>
      <View style={styles.prices}>
        <CustomFontTextView style={[shared.strong, styles.price]}>
          {getFormattedAmount(price, currencyCode)}
        </CustomFontTextView>
        {price < listPrice && (
          // Read out, it would be one more price to pay.
          <CustomFontTextView aria-hidden style={styles.struck}>
            {getFormattedAmount(listPrice, currencyCode)}
          </CustomFontTextView>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, flexShrink: 1, minHeight: 48 },
  prices: { alignItems: 'flex-end' },
  // Arabic lines are tall: left to themselves, two prices reach into the next fee.
  price: { lineHeight: 20 },
  struck: {
    fontSize: FontSize.small,
    lineHeight: 18,
    color: Colors.orangeColor,
    textDecorationLine: 'line-through',
  },
});
