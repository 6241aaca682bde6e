import type { ReactNode, Ref } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { type TextKey, translate } from '#/core/texts';
import { FormField } from './FormField';

/** The parts of the catalogue that speak of one field. */
type FieldTexts<Key = TextKey> = Key extends `${infer Texts}.placeholder` ? Texts : never;

interface Wiring {
  ref: Ref<TextInput>;
  value: string;
  placeholder: string;
  onBlur: () => void;
}

interface ControlledFieldProps<Values extends FieldValues> {
  name: FieldPath<Values>;
  control: Control<Values>;
  texts: FieldTexts;
  isInvalid?: boolean;
  /** A field whose rules read this one too: it is checked along. */
  checksAlong?: FieldPath<Values>;
  /** Draws the input. */
  children: (wiring: Wiring, onChange: (text: string) => void) => ReactNode;
}

/** A text of a form; the first one that cannot be taken gets the focus. */
export function ControlledField<Values extends FieldValues>({
  name,
  control,
  texts,
  isInvalid,
  checksAlong,
  children,
}: ControlledFieldProps<Values>) {
  const { field, fieldState } = useController({ name, control, rules: { deps: checksAlong } });
  const { ref, value, onBlur, onChange } = field;
  const placeholder = translate(`${texts}.placeholder`);
  return (
    <FormField
      label={translate(`${texts}.label`)}
      error={fieldState.error?.message}
      isInvalid={isInvalid || fieldState.invalid}
    >
      {children({ ref, value, placeholder, onBlur }, onChange)}
    </FormField>
  );
}
