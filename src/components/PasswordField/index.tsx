import { useState, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { Icon } from '#/components/Icon';
import { Input, InputField, InputSlot, type InputFieldProps } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

interface PasswordFieldProps extends Omit<InputFieldProps, 'onChange' | 'onSubmitEditing'> {
  fieldRef?: Ref<TextInput>;
  onChange: (text: string) => void;
  onSubmit?: () => void;
  isEditable?: boolean;
}

/** A password input that can show what was typed. */
export function PasswordField({
  fieldRef,
  onChange,
  onSubmit,
  isEditable = true,
  testID = '',
  ...field
}: PasswordFieldProps) {
  const [isHidden, setHidden] = useState(true);
  return (
    <Input h="$12" isReadOnly={!isEditable} testID={testID}>
      <InputSlot pl="$3">
        <Icon name="lock" size="sm" />
      </InputSlot>
      <InputField
        {...field}
        ref={fieldRef}
        testID={testID}
        type={isHidden ? 'password' : 'text'}
        returnKeyType="send"
        // Tells password managers whether to fill in the known password or to offer a new one.
        autoComplete={field.textContentType === 'newPassword' ? 'new-password' : 'current-password'}
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
      />
      <PressableWithEffect
        testID="show-password-btn"
        w={44}
        h={44}
        alignSelf="center"
        alignItems="center"
        justifyContent="center"
        borderRadius="$full"
        accessibilityRole="switch"
        accessibilityLabel={translate('show_password')}
        aria-checked={!isHidden}
        onPress={() => setHidden(!isHidden)}
      >
        <Icon name={isHidden ? 'visibility-off' : 'visibility'} />
      </PressableWithEffect>
    </Input>
  );
}
