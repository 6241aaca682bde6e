import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

/**
 * Ties a text field to its value in a form. The first one that cannot be taken gets the focus. `checksAlong` names a
 * field whose rules read this one too.
 *
 *     const email = useField(control, 'email');
 *     <TextField {...email} label={translate('email')} />
 */
export function useField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPath<Values>,
  checksAlong?: FieldPath<Values>,
) {
  const { field, fieldState } = useController({ name, control, rules: { deps: checksAlong } });
  const { ref, value, onBlur, onChange } = field;
  return { ref, value: value as string, onBlur, onChangeText: onChange, error: fieldState.error?.message };
}
