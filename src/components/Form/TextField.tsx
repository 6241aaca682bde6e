import { toLatinDigits } from '@sellvane/platform/mirror/directed';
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
  const isNumber = takesDigitsOnly || input.keyboardType === 'phone-pad';
  return (
    <FormField label={label} isRequired={isRequired} error={fieldState.error?.message}>
      <FormInput
        ref={ref}
        value={value}
        onBlur={onBlur}
        onChangeText={typed => {
          const text = isNumber ? toLatinDigits(typed) : typed;
          if (!takesDigitsOnly || /^\d*$/.test(text)) onChange(text);
        }}
        keyboardType={takesDigitsOnly ? 'number-pad' : undefined}
        autoCorrect={false}
        maxLength={60}
        {...input}
      />
    </FormField>
  );
}
