import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import type { ReactElement, Ref } from 'react';
import type { TextInput } from 'react-native';
import { Input, InputField, type InputFieldProps, type InputProps } from '#/components/kit';
import { FormField, type FormFieldProps } from './FormField';

export interface TextFieldProps extends InputFieldProps, Omit<FormFieldProps, 'children'> {
  ref?: Ref<TextInput>;
  isReadOnly?: boolean;
  /** Whatever else is typed or pasted leaves it as it was. */
  takesDigitsOnly?: boolean;
  /** Stand in the field, before and after what is typed. */
  before?: ReactElement;
  after?: ReactElement;
  frame?: InputProps;
}

/**
 * A line of text with its label, as high as a finger needs it. Its value is the caller's: a state, or in a longer form
 * what `useField` returns.
 */
export function TextField({
  label,
  isRequired,
  isDisabled,
  error,
  isInvalid,
  labelTestID,
  errorTestID,
  isReadOnly,
  takesDigitsOnly,
  before,
  after,
  frame,
  testID,
  onChangeText,
  ...input
}: TextFieldProps) {
  const isNumber = takesDigitsOnly || input.keyboardType === 'phone-pad';
  return (
    <FormField {...{ label, isRequired, isDisabled, error, isInvalid, labelTestID, errorTestID }}>
      <Input minH="$12" isReadOnly={isReadOnly} testID={testID} {...frame}>
        {before}
        <InputField
          testID={testID}
          keyboardType={takesDigitsOnly ? 'number-pad' : undefined}
          autoCorrect={false}
          onChangeText={typed => {
            const text = isNumber ? toLatinDigits(typed) : typed;
            if (!takesDigitsOnly || /^\d*$/.test(text)) onChangeText?.(text);
          }}
          {...input}
        />
        {after}
      </Input>
    </FormField>
  );
}
