import { Form, TextField } from '#/components/Form';
import { useField } from '#/components/Form/useField';
import { Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { useNewestPayment } from '#/features/photography/useNewestPayment';
import { LocationField } from './LocationField';
import { PreferredDateTime } from './PreferredDateTime';
import { Rates } from './Rates';
import { useAppointment } from './useAppointment';
import { useBookingForm } from './useBookingForm';

export function SpinPhotographyForm() {
  useNewestPayment();
  const appointment = useAppointment();
  const { control, submit, canContinue } = useBookingForm(appointment);
  const staticCars = useField(control, 'staticCars', 'spinCars');
  const spinCars = useField(control, 'spinCars');
  const phone = useField(control, 'phoneNumber');
  const email = useField(control, 'email');
  const count = { isRequired: false, takesDigitsOnly: true, maxLength: 60, returnKeyType: 'done' } as const;

  return (
    <Form
      lastQuestion={appointment.lastQuestion}
      buttonTitle={translate('common.continue')}
      buttonProps={{ testID: 'spin-photography-continue-btn', isDisabled: !canContinue }}
      scrollViewProps={{ bounces: false }}
      onSubmit={submit}
    >
      <VStack gap="$4" pt="$4" pb="$2">
        <Text variant="paragraph" color="$grey600">
          {translate('account_screen.spin_photography.desc')}
        </Text>
        <Rates />
        <TextField
          {...staticCars}
          {...count}
          testID="staticCars-field"
          label={translate('account_screen.spin_photography.fields.static_cars')}
        />
        <TextField
          {...spinCars}
          {...count}
          testID="spin-cars-count-field"
          label={translate('account_screen.spin_photography.fields.spin_cars')}
        />
        <TextField
          {...phone}
          testID="spin-photography-phoneNumber-field"
          label={translate('phone_number')}
          placeholder="+971xxxxxxxxx"
          maxLength={60}
          keyboardType="phone-pad"
          returnKeyType="done"
          autoComplete="tel"
        />
        <TextField
          {...email}
          testID="spin-photography-email-field"
          label={translate('email')}
          placeholder={translate('email_placeholder')}
          maxLength={60}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
        />
        <LocationField appointment={appointment} />
        <PreferredDateTime appointment={appointment} />
      </VStack>
    </Form>
  );
}
