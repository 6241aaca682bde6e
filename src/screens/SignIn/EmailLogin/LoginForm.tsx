import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Form, PasswordField, TextField } from '#/components/Form';
import { Pressable, VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { ForgotPassword } from './ForgotPassword';
import { useLogin } from './useLogin';

const ENVIRONMENT_PRESS = 1000;

export function LoginForm() {
  const routes = useRoutes();
  const passwordField = useRef<TextInput>(null);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const { submit, isSubmitting, hasFailed } = useLogin();

  // The Enter key and the button that waits have both given the focus up.
  useEffect(() => {
    if (hasFailed && isFocusByKeyboard()) passwordField.current?.focus();
  }, [hasFailed]);

  const signIn = (typed: string) => {
    // A browser's Enter key reaches read-only fields too.
    if (!isSubmitting) return submit(email, typed);
  };

  return (
    <Form
      buttonTitle={translate('login')}
      buttonProps={{ testID: 'login-btn', isDisabled: !email || !password || isSubmitting }}
      isLoading={isSubmitting}
      onSubmit={() => signIn(password)}
    >
      <VStack gap="$6">
        <Pressable
          // The long press is for staff only, so screen readers hear a heading and no button.
          accessible={false}
          tabIndex={-1}
          delayLongPress={ENVIRONMENT_PRESS}
          onLongPress={() => routes.open('ChangeEnvScreen')}
        >
          <PageTitle>{translate('login_with_email')}</PageTitle>
        </Pressable>
        <TextField
          testID="login-email-field"
          label={translate('email_address')}
          isInvalid={hasFailed}
          isReadOnly={isSubmitting}
          placeholder={translate('email_placeholder')}
          value={email}
          onChangeText={setEmail}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
          autoCapitalize="none"
          textContentType="username"
          keyboardType="email-address"
          autoComplete="email"
        />
        <PasswordField
          testID="login-password-field"
          ref={passwordField}
          label={translate('password')}
          isReadOnly={isSubmitting}
          placeholder={translate('password_placeholder')}
          value={password}
          onChangeText={setPassword}
          // A busy phone has not taken the last letters in yet: `password` lacks them.
          onSubmitEditing={({ nativeEvent }) => signIn(nativeEvent.text)}
        />
        <ForgotPassword />
      </VStack>
    </Form>
  );
}
