import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { FormInput } from '../../Widgets/Inputs/FormInput';
import { shared } from './styles';
import type { StepProps } from './useBooking';

export function ReceiverFields({ booking: { form, change } }: StepProps) {
  const email = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);

  // The page is at its end by now: a message up here would go unseen.
  const showFault = useEffectEvent(() => {
    const faulty = form.emailError ? email : form.phoneError ? phone : undefined;
    // A field that kept the focus would stay out of sight.
    faulty?.current?.blur();
    faulty?.current?.focus();
  });
  useEffect(() => showFault(), [form.formatChecks]);

  const bound = (field: 'name' | 'email' | 'phone') => ({
    testID: `booking-${field}`,
    value: form[field],
    onChangeText: (text: string) => change({ type: 'receiverTyped', field, text }),
  });
  return (
    <View style={shared.card}>
      <CustomFontTextView role="heading" style={shared.strong}>
        {translate('BookCar.contactInfo')}
      </CustomFontTextView>
      <FormInput
        {...bound('name')}
        title={translate('BookCar.receiverName')}
        placeholder={translate('FormRequiredFields.enterReceiverName')}
        autoCapitalize="words"
      />
      <FormInput
        {...bound('email')}
        ref={email}
        title={translate('BookCar.receiverEmail')}
        placeholder={translate('FormRequiredFields.enterReceiverEmail')}
        keyboardType="email-address"
        autoCapitalize="none"
        error={form.emailError ? translate('FormRequiredFields.invalidReceiverEmail') : undefined}
      />
      <FormInput
        {...bound('phone')}
        ref={phone}
        title={translate('BookCar.receiverPhone')}
        placeholder={translate('FormRequiredFields.enterReceiverPhoneNo')}
        keyboardType="numeric"
        error={form.phoneError ? translate('FormRequiredFields.invalidReceiverPhone') : undefined}
      />
      <CustomFontTextView style={[shared.note, styles.hint]}>
        {translate('FormRequiredFields.receiverPhoneForm')}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: MetricsSizes.small },
});
