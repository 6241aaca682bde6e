import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Form, FormField, FormInput } from '#/components/Form';
import { Pressable, VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { PasswordField } from '#/components/PasswordField';
import { useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import { ForgotPassword } from './ForgotPassword';
import { useLogin } from './useLogin';

const ENVIRONMENT_PRESS = 1000;

export function LoginForm() {
  const formatMessage = useFormatMessage();
  const routes = useRoutes();
  const passwordField = useRef<TextInput>(null);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const { submit, isSubmitting, hasFailed } = useLogin();

  // The Enter key and the button that waits have both given the focus up.
  useEffect(() => {
    if (hasFailed && isFocusByKeyboard()) passwordField.current?.focus();
  }, [hasFailed]);

  const handleSubmit = () => {
    // A browser's Enter key reaches read-only fields too.
    if (!isSubmitting) return submit(email, password);
  };

  return (
    <Form
      buttonTitle={formatMessage('login')}
      buttonProps={{ testID: 'login-btn', isDisabled: !email || !password || isSubmitting }}
      isLoading={isSubmitting}
      onSubmit={handleSubmit}
    >
      <VStack gap="$6">
        <Pressable
          // The long press is for staff only, so screen readers hear a heading and no button.
          accessible={false}
          tabIndex={-1}
          delayLongPress={ENVIRONMENT_PRESS}
          onLongPress={() => routes.open('ChangeEnvScreen')}
        >
          <PageTitle>{formatMessage('login_with_email')}</PageTitle>
        </Pressable>
        <FormField label={formatMessage('email_address')} isInvalid={hasFailed}>
          <FormInput
            testID="login-email-field"
            isReadOnly={isSubmitting}
            placeholder={formatMessage('email_placeholder')}
            value={email}
            onChangeText={setEmail}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordField.current?.focus()}
            autoCapitalize="none"
            autoCorrect={false}
            textContentType="username"
            keyboardType="email-address"
            autoComplete="email"
          />
        </FormField>
        <FormField label={formatMessage('password')}>
          <PasswordField
            testID="login-password-field"
            fieldRef={passwordField}
            placeholder={formatMessage('password_placeholder')}
            value={password}
            onChange={setPassword}
            onSubmit={handleSubmit}
            isEditable={!isSubmitting}
          />
        </FormField>
        <ForgotPassword />
      </VStack>
    </Form>
  );
}
