import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DocumentLabel, WonOffer } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { FormScroll } from '../../Widgets/Inputs/FormScroll';
import { BookCar } from './BookCar';
import { CarDelivery } from './CarDelivery';
import { Confirmation } from './Confirmation';
import { ImageCarousel } from './ImageCarousel';
import { Payment } from './PaymentAttachmentPicker';
import { StepBar } from './StepBar';
import { DELIVERY, FEES, PAYMENT } from './steps';
import { TotalBar } from './TotalBar';
import { useBooking } from './useBooking';

export function Wizard({ offer: loaded, labels = [] }: { offer: WonOffer; labels?: DocumentLabel[] }) {
  // A reload after a lost connection must not change the prices under the bidder's choices.
  const [offer] = useState(loaded);
  const booking = useBooking(offer);
  const { step } = booking;
  useFingerGuard(booking.isBooked || step);

  const navigation = useNavigation();
  // Whoever goes back wants to change something, and would lose all that was filled in.
  usePreventRemove(step > FEES && !booking.isBooked, ({ data: { action } }) => {
    // The arrow, Android's button and its gesture say "GO_BACK", an iPhone's gesture "POP". A logout is neither.
    if (action.type === 'GO_BACK' || action.type === 'POP') booking.goToStep(step - 1);
    else navigation.dispatch(action);
  });

  if (booking.isBooked) {
    return (
      <>
        <StepBar step={PAYMENT + 1} />
        <Confirmation offer={offer} earlierAddress={booking.earlierAddress} />
      </>
    );
  }
  return (
    <>
      <StepBar step={step} onPressStep={booking.goToStep} />
      {/* Drawn anew for each step, so that it starts at its top. */}
      <FormScroll
        key={step}
        background={Colors.backgroundColor}
        isSending={booking.isSending}
        footer={<TotalBar booking={booking} />}
      >
        <View testID={`booking-page-${step}`} style={styles.page}>
          <ImageCarousel inventory={offer.inventory} />
          {step === FEES && <BookCar booking={booking} />}
          {step === DELIVERY && <CarDelivery booking={booking} imageLabels={labels} />}
          {step === PAYMENT && <Payment booking={booking} />}
        </View>
      </FormScroll>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: MetricsSizes.large, gap: MetricsSizes.large },
});
