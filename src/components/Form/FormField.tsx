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
  /** Marks the field also while it has no error of its own. */
  isInvalid?: boolean;
  children: ReactNode;
}

/** A required field with its label above and what is wrong with it below. */
export function FormField({ label, error, isInvalid = Boolean(error), children }: FormFieldProps) {
  return (
    <FormControl isRequired isInvalid={isInvalid}>
      <FormControlLabel>
        <FormControlLabelText>{label}</FormControlLabelText>
      </FormControlLabel>
      {children}
      {error ? (
        <FormControlError>
          <FormControlErrorText>{error}</FormControlErrorText>
        </FormControlError>
      ) : null}
    </FormControl>
  );
}
