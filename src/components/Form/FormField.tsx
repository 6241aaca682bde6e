import { Spoken } from '@sellvane/platform/Spoken';
import type { ReactNode } from 'react';
import {
  FormControl,
  FormControlError,
  FormControlErrorText,
  FormControlLabel,
  FormControlLabelText,
} from '#/components/kit';

export interface FormFieldProps {
  label?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  /** Why the value cannot be taken. */
  error?: string;
  /** Marks the field also while it has no error of its own. */
  isInvalid?: boolean;
  labelTestID?: string;
  errorTestID?: string;
  children: ReactNode;
}

/**
 * Around a choice: its label above, what is wrong with it below, and a mark unless it may be left out. `TextField` and
 * `PickerField` have it already.
 */
export function FormField({
  label,
  isRequired = true,
  isDisabled,
  error,
  isInvalid = Boolean(error),
  labelTestID,
  errorTestID,
  children,
}: FormFieldProps) {
  return (
    <FormControl isRequired={isRequired} isDisabled={isDisabled} isInvalid={isInvalid}>
      {label ? (
        <FormControlLabel>
          <FormControlLabelText testID={labelTestID}>{label}</FormControlLabelText>
        </FormControlLabel>
      ) : null}
      {children}
      {error ? (
        <Spoken text={error}>
          <FormControlError>
            <FormControlErrorText testID={errorTestID}>{error}</FormControlErrorText>
          </FormControlError>
        </Spoken>
      ) : null}
    </FormControl>
  );
}
