import type { ReactNode } from 'react';
import {
  FormControl,
  FormControlError,
  FormControlErrorText,
  FormControlLabel,
  FormControlLabelText,
} from '#/components/kit';

interface FormFieldProps {
  label: string;
  /** Why the value cannot be taken. */
  error?: string;
  children: ReactNode;
}

/** A required field with its label above and what is wrong with it below. */
export function FormField({ label, error, children }: FormFieldProps) {
  return (
    <FormControl isRequired isInvalid={Boolean(error)}>
      <FormControlLabel>
        <FormControlLabelText>{label}</FormControlLabelText>
      </FormControlLabel>
      {children}
      <FormControlError>
        <FormControlErrorText>{error}</FormControlErrorText>
      </FormControlError>
    </FormControl>
  );
}
