import { useState } from 'react';
import { Icon } from '#/components/Icon';
import { InputSlot } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import { TextField, type TextFieldProps } from './TextField';

/** A password, which can be shown. */
export function PasswordField(field: TextFieldProps) {
  const [isHidden, setHidden] = useState(true);
  return (
    <TextField
      returnKeyType="send"
      // Tells password managers whether to fill in the known password or to offer a new one.
      autoComplete={field.textContentType === 'newPassword' ? 'new-password' : 'current-password'}
      autoCapitalize="none"
      {...field}
      type={isHidden ? 'password' : 'text'}
      before={
        <InputSlot pl="$3">
          <Icon name="lock" size="sm" />
        </InputSlot>
      }
      after={
        <PressableWithEffect
          testID="show-password-btn"
          w={44}
          h={44}
          alignSelf="center"
          alignItems="center"
          justifyContent="center"
          borderRadius="$full"
          role="switch"
          accessibilityLabel={translate('show_password')}
          aria-checked={!isHidden}
          onPress={() => setHidden(!isHidden)}
        >
          <Icon name={isHidden ? 'visibility-off' : 'visibility'} />
        </PressableWithEffect>
      }
    />
  );
}
