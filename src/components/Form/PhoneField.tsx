import { isDrawnByBrowser } from '@sellvane/platform/device';
import { directed, inOnePiece, toLatinDigits } from '@sellvane/platform/mirror/directed';
import { InputSlot, Text } from '#/components/kit';
import { TextField, type TextFieldProps } from './TextField';

interface PhoneFieldProps extends TextFieldProps {
  countryCode: string;
  maxLength: number;
}

/** Phones fill in whole numbers, "+971 50 123 4567", and people begin their own with a 0. */
function nationalDigits(text: string, countryCode: string) {
  const digits = toLatinDigits(text).replace(/\D/g, '');
  return digits.replace(new RegExp(`^(00)?${countryCode.replace('+', '')}|^0`), '');
}

/** A telephone number reads from the left in both languages: the country's code, then the digits. */
export function PhoneField({ countryCode, maxLength, onChangeText, ...field }: PhoneFieldProps) {
  const take = (text: string) => {
    const digits = nationalDigits(text, countryCode);
    // One more digit in a full field would push the last one out, and make another number.
    if (digits.length === maxLength + 1 && field.value?.length === maxLength) return;
    // Cut here: the field itself would cut a whole number before its country's code is off.
    onChangeText?.(digits.slice(0, maxLength));
  };
  return (
    <TextField
      // A browser swaps the two sides in Arabic; a phone's text field does not.
      textAlign={isDrawnByBrowser ? directed('left', 'right') : 'left'}
      keyboardType="phone-pad"
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      onChangeText={take}
      {...field}
      frame={{ flexDirection: directed('row', 'row-reverse') }}
      before={
        <InputSlot px="$3" bg="$grey50">
          <Text variant="large" color="$grey800">
            {inOnePiece(countryCode)}
          </Text>
        </InputSlot>
      }
    />
  );
}
