import type { TextInput } from 'react-native';
import type { Ref } from 'react';
import { Input, InputField, type InputFieldProps } from '#/components/kit';

interface FormInputProps extends InputFieldProps {
  ref?: Ref<TextInput>;
  isReadOnly?: boolean;
}

/** A line of text, as high as a finger needs it. */
export function FormInput({ isReadOnly, testID, ...field }: FormInputProps) {
  return (
    <Input h="$12" isReadOnly={isReadOnly} testID={testID}>
      <InputField testID={testID} {...field} />
    </Input>
  );
}
