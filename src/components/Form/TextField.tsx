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
  /** Of whatever is typed or pasted, the whole number alone is kept. */
  takesDigitsOnly?: boolean;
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
  checksAlong,
  ...input
}: TextFieldProps<Values>) {
  const { field, fieldState } = useController({ name, control, rules: { deps: checksAlong } });
  const { ref, value, onBlur, onChange } = field;
  const wholeNumber = useWholeNumber(takesDigitsOnly ? value : '', onChange);
  const leave = () => {
    wholeNumber.onBlur();
    onBlur();
  };
  return (
    <FormField label={label} isRequired={isRequired} error={fieldState.error?.message}>
      <FormInput
        ref={ref}
        value={value}
        onChangeText={text => onChange(input.keyboardType === 'phone-pad' ? toLatinDigits(text) : text)}
        {...(takesDigitsOnly && { ...wholeNumber, keyboardType: 'number-pad' })}
        onBlur={leave}
        autoCorrect={false}
        maxLength={60}
        {...input}
      />
    </FormField>
  );
}
