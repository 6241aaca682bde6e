/*
 * Draws the total of a booking beside an icon, in the row layout that the detail cards share. The
 * amount comes from the caller and the currency code from the app's state, and getFormattedAmount
 * turns the two into the text.
 */
import { StyleSheet, View } from 'react-native';
import { IC_BOOKING_AMOUNT } from '../../Assets/Images';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { DetailCard, detailStyles } from './DetailCard';

/**
 * Makes no check for zero itself: BookingCards mounts it only for a truthy amount, so 0 or null
 * leaves the whole card out.
 */
export function BookingAmountCard({ amount }: { amount: number }) {
  const currencyCode = useCurrencyCode();
  return (
    <DetailCard>
      <View style={detailStyles.row}>
        <Icon img={IC_BOOKING_AMOUNT} size={44} />
        <View style={detailStyles.rest}>
          <CustomFontTextView style={detailStyles.caption}>
            {translate('BookCar.totalBookingAmount')}
          </CustomFontTextView>
          <CustomFontTextView testID="booking-amount" style={styles.amount}>
            {getFormattedAmount(amount, currencyCode)}
          </CustomFontTextView>
        </View>
      </View>
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  amount: { fontFamily: FontFamily.bold, fontSize: FontSize.extraLargexx },
});
