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
  labelTestID?: string;
  errorTestID?: string;
  children: ReactNode;
}

/** A required field with its label above and what is wrong with it below. */
export function FormField({
  label,
  error,
  isInvalid = Boolean(error),
  labelTestID,
  errorTestID,
  children,
}: FormFieldProps) {
  return (
    <FormControl isRequired isInvalid={isInvalid}>
      <FormControlLabel>
        <FormControlLabelText testID={labelTestID}>{label}</FormControlLabelText>
      </FormControlLabel>
      {children}
      {error ? (
        <FormControlError>
          <FormControlErrorText testID={errorTestID}>{error}</FormControlErrorText>
        </FormControlError>
      ) : null}
    </FormControl>
  );
}
