import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { useWholeNumber } from '@sellvane/platform/typing/useWholeNumber';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { InputFieldProps } from '#/components/kit';
import { FormField } from './FormField';
import { FormInput } from './FormInput';

interface TextFieldProps<Values extends FieldValues> extends InputFieldProps {
  name: FieldPath<Values>;
  control: Control<Values>;
  label: string;
  isRequired?: boolean;
  /** Whatever else is typed or pasted leaves it as it was. */
  takesDigitsOnly?: boolean;
  /** A whole amount, also when it is pasted with commas or fils. */
  isAmount?: boolean;
  /** A field whose rules read this one too: it is checked along. */
  checksAlong?: FieldPath<Values>;
}

/** A plain line of text in a form. */
export function TextField<Values extends FieldValues>({
  name,
  control,
  label,
  isRequired,
  takesDigitsOnly,
  isAmount,
  checksAlong,
  ...input
}: TextFieldProps<Values>) {
  const { field, fieldState } = useController({ name, control, rules: { deps: checksAlong } });
  const { ref, value, onBlur, onChange } = field;
  const amount = useWholeNumber(isAmount ? value : '', onChange);
  const isNumber = takesDigitsOnly || input.keyboardType === 'phone-pad';
  return (
    <FormField label={label} isRequired={isRequired} error={fieldState.error?.message}>
      <FormInput
        ref={ref}
        value={value}
        onChangeText={typed => {
          const text = isNumber ? toLatinDigits(typed) : typed;
          if (!takesDigitsOnly || /^\d*$/.test(text)) onChange(text);
        }}
        {...(isAmount && amount)}
        onBlur={() => {
          amount.onBlur();
          onBlur();
        }}
        keyboardType={takesDigitsOnly || isAmount ? 'number-pad' : undefined}
        autoCorrect={false}
        maxLength={60}
        {...input}
      />
    </FormField>
  );
}
