import type { ReactNode, Ref } from 'react';
import { type Control, useController } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { FormField } from '#/components/Form';
import { useFormatMessage } from '#/core/texts';
import type { NewAccount } from './createAccountSchema';

const texts = {
  first_name: 'first_name_field',
  email: 'email_field',
  password: 'password_field',
  confirmPassword: 'confirm_password_field',
} as const;

interface Wiring {
  ref: Ref<TextInput>;
  value: string;
  placeholder: string;
  onBlur: () => void;
}

interface AccountFieldProps {
  name: keyof NewAccount;
  control: Control<NewAccount>;
  isInvalid?: boolean;
  /** Draws the input. */
  children: (wiring: Wiring, onChange: (text: string) => void) => ReactNode;
}

export function AccountField({ name, control, isInvalid, children }: AccountFieldProps) {
  const formatMessage = useFormatMessage();
  const { field, fieldState } = useController({ name, control });
  const { ref, value, onBlur, onChange } = field;
  const placeholder = formatMessage(`create_account_screen.${texts[name]}.placeholder`);
  return (
    <FormField
      label={formatMessage(`create_account_screen.${texts[name]}.label`)}
      error={fieldState.error?.message}
      isInvalid={isInvalid || fieldState.invalid}
    >
      {children({ ref, value, placeholder, onBlur }, onChange)}
    </FormField>
  );
}
