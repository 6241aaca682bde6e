import { isDrawnByBrowser } from '@sellvane/platform/device';
import { directed, inOnePiece, toLatinDigits } from '@sellvane/platform/mirror/directed';
import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { Input, InputField, type InputFieldProps, InputSlot, Text } from '#/components/kit';

interface PhoneInputProps extends InputFieldProps {
  ref?: Ref<TextInput>;
  countryCode: string;
  maxLength: number;
}

/** Phones fill in whole numbers, "+971 50 123 4567", and people begin their own with a 0. */
function nationalDigits(text: string, countryCode: string) {
  const digits = toLatinDigits(text).replace(/\D/g, '');
  return digits.replace(new RegExp(`^(00)?${countryCode.replace('+', '')}|^0`), '');
}

/** A telephone number reads from the left in both languages: the country's code, then the digits. */
export function PhoneInput({ countryCode, maxLength, onChangeText, ...field }: PhoneInputProps) {
  const take = (text: string) => {
    const digits = nationalDigits(text, countryCode);
    // One more digit in a full field would push the last one out, and make another number.
    if (digits.length === maxLength + 1 && field.value?.length === maxLength) return;
    // Cut here: the field itself would cut a whole number before its country's code is off.
    onChangeText?.(digits.slice(0, maxLength));
  };
  return (
    <Input h="$12" flexDirection={directed('row', 'row-reverse')}>
      <InputSlot px="$3" bg="$grey50">
        <Text variant="large" color="$grey800">
          {inOnePiece(countryCode)}
        </Text>
      </InputSlot>
      <InputField
        // A browser swaps the two sides in Arabic; a phone's text field does not.
        textAlign={isDrawnByBrowser ? directed('left', 'right') : 'left'}
        keyboardType="phone-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        onChangeText={take}
        {...field}
      />
    </Input>
  );
}
