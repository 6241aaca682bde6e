/*
 * Lists the fixed fees of the offer, and below them the additional services as rows that act as
 * checkboxes. Nothing is kept here: the ticks are read from the form, and a press sends
 * serviceToggled through change, after which the new form comes in with the props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_ADDITIONAL_FEES, IC_FIXED_FEES } from '../../Assets/Images';
import { capitalizeFirstChar } from '../../Helpers/texts';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CheckMark } from '../../Widgets/Inputs/CheckMark';
import { ExpenseLine } from './ExpenseLine';
import { getBookingExpenses } from './expenses';
import { Section } from './Section';
import { shared } from './styles';
import type { StepProps } from './useBooking';

/** The first step: the fees, and the services that can be added. */
export function BookCar({ booking: { offer, form, change } }: StepProps) {
  // The same grouping also holds the delivery fees, which DeliveryCard shows. An offer without
  // additional services keeps the heading of that section, but not an empty dashed frame.
  const { fixed, additional } = getBookingExpenses(offer.booking_expenses);
  return (
    <>
      <Section icon={IC_FIXED_FEES} title={translate('BookCar.fixedFee')}>
        <View style={[shared.card, styles.list]}>
          {fixed.map(fee => (
            <ExpenseLine key={fee.id} {...fee} name={capitalizeFirstChar(fee.name)} />
          ))}
        </View>
      </Section>
      <Section icon={IC_ADDITIONAL_FEES} title={translate('BookCar.valueAddedServices')}>
        {additional.length > 0 && (
          <View style={[shared.card, shared.dashed, styles.list]}>
            {additional.map(service => {
              // Compared by id and not by object, so a tick does not depend on the same object
              // being handed in twice. With service 7 chosen out of 4 and 7, only the row of 7 is
              // on.
              const isOn = form.selectedAdditionalValues.some(({ id }) => id === service.id);
              return (
                <Pressable
                  key={service.id}
                  role="checkbox"
                  aria-checked={isOn}
                  testID={`booking-service-${service.id}`}
                  style={shared.row}
                  onPress={() => change({ type: 'serviceToggled', service })}
                >
                  <ExpenseLine {...service} />
                  <CheckMark isOn={isOn} />
                </Pressable>
              );
            })}
          </View>
        )}
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: MetricsSizes.small },
});
