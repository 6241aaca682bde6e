import { useWholeNumber } from '@sellvane/platform/typing/useWholeNumber';
import { TextField, type TextFieldProps } from './TextField';

interface AmountFieldProps extends TextFieldProps {
  value: string;
  onChangeText: (digits: string) => void;
}

/** A whole amount, also when it is pasted with commas or fils. */
export function AmountField({ value, onChangeText, onBlur, ...field }: AmountFieldProps) {
  const amount = useWholeNumber(value, onChangeText);
  return (
    <TextField
      keyboardType="number-pad"
      {...field}
      {...amount}
      onBlur={event => {
        amount.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
