/*
 * Draws one way of delivery as a radio card: a header that takes the tap, and the children below
 * it while the card is chosen. The choice is kept in form.delivery alone, so two cards of the same
 * booking with different deliveries are never open together. A tap sends deliveryChosen, and the
 * new form opens one card and closes the other.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import type { Delivery } from './bookingForm';
import { CustomRadioButton } from './CustomRadioButton';
import { getBookingExpenses } from './expenses';
import { deliveryExpenseOf } from './rules';
import { shared } from './styles';
import type { StepProps } from './useBooking';

interface DeliveryCardProps extends StepProps {
  delivery: Delivery;
  title: string;
  /** Shown while the card is the chosen one. */
  children: ReactNode;
}

export function DeliveryCard({
  booking: { offer, form, change },
  delivery,
  title,
  children,
}: DeliveryCardProps) {
  const currencyCode = useCurrencyCode();
  const isChosen = form.delivery === delivery;
  // A delivery without an expense, or with one that has no price, is charged 0.
  const charge = deliveryExpenseOf(offer, form, delivery)?.price ?? 0;
  // Asks for a fee line and not for a price above 0: a line without a price still shows a charge
  // of 0, while an offer without such a line shows none. The delivery's own value is the key of
  // its group.
  const hasCharge = getBookingExpenses(offer.booking_expenses)[delivery].length > 0;
  return (
    <View style={[shared.card, styles.card, isChosen && styles.chosen]}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        testID={`booking-${delivery}`}
        style={[shared.row, styles.header]}
        onPress={() => change({ type: 'deliveryChosen', delivery })}
      >
        <CustomRadioButton selected={isChosen} />
        <CustomFontTextView style={[shared.fill, shared.strong]}>{title}</CustomFontTextView>
        {hasCharge && (
          <View style={styles.charge}>
            <CustomFontTextView style={shared.strong}>
              {directed(`${currencyCode ?? ''} ${charge}`, getFormattedAmount(charge, currencyCode))}
            </CustomFontTextView>
            <CustomFontTextView style={shared.note}>{translate('BookCar.totalCharges')}</CustomFontTextView>
          </View>
        )}
      </Pressable>
      {isChosen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

/**
 * The card gives up its padding so that the pressable header reaches its edges. Header and body
 * then have the same padding at the sides, which keeps them in line.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  chosen: { borderColor: Colors.primary },
  header: { minHeight: 62, paddingHorizontal: MetricsSizes.large },
  charge: { alignItems: 'flex-end' },
  body: { paddingHorizontal: MetricsSizes.large, paddingBottom: MetricsSizes.small },
});
