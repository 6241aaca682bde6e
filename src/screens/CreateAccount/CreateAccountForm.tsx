import { useForm } from 'react-hook-form';
import { Form, FormInput, rulesResolver } from '#/components/Form';
import { VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { PasswordField } from '#/components/PasswordField';
import { useFormatMessage } from '#/core/texts';
import { AccountField } from './AccountField';
import { createAccountSchema, type NewAccount } from './createAccountSchema';
import { useSignUp } from './useSignUp';

const empty: NewAccount = { first_name: '', email: '', password: '', confirmPassword: '' };

export function CreateAccountForm() {
  const formatMessage = useFormatMessage();
  const { signUp, isLoading } = useSignUp();
  const { control, handleSubmit, setFocus, formState } = useForm({
    defaultValues: empty,
    resolver: rulesResolver(createAccountSchema(formatMessage)),
  });
  const { dirtyFields, errors } = formState;
  const isFilled = Object.keys(empty).every(name => dirtyFields[name as keyof NewAccount]);
  const submit = handleSubmit(signUp);

  return (
    <Form
      buttonTitle={formatMessage('common.continue')}
      buttonProps={{ testID: 'signup-continue-btn', isDisabled: !isFilled }}
      isLoading={isLoading}
      onSubmit={submit}
    >
      <VStack gap="$6">
        <PageTitle>{formatMessage('create_account_screen.title')}</PageTitle>
        <AccountField name="first_name" control={control}>
          {(wiring, onChange) => (
            <FormInput
              {...wiring}
              onChangeText={onChange}
              maxLength={60}
              autoComplete="name"
              autoCorrect={false}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => setFocus('email')}
            />
          )}
        </AccountField>
        <AccountField name="email" control={control}>
          {(wiring, onChange) => (
            <FormInput
              {...wiring}
              onChangeText={onChange}
              autoCapitalize="none"
              autoCorrect={false}
              textContentType="username"
              keyboardType="email-address"
              autoComplete="email"
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => setFocus('password')}
            />
          )}
        </AccountField>
        <AccountField name="password" control={control}>
          {({ ref, ...wiring }, onChange) => (
            <PasswordField
              {...wiring}
              testID="signup-password-field"
              fieldRef={ref}
              onChange={onChange}
              maxLength={30}
              textContentType="newPassword"
              submitBehavior="submit"
              onSubmit={() => setFocus('confirmPassword')}
            />
          )}
        </AccountField>
        <AccountField name="confirmPassword" control={control} isInvalid={Boolean(errors.password)}>
          {({ ref, ...wiring }, onChange) => (
            <PasswordField
              {...wiring}
              testID="signup-confirm-password-field"
              fieldRef={ref}
              onChange={onChange}
              maxLength={30}
              textContentType="newPassword"
              onSubmit={() => isFilled && !isLoading && submit()}
            />
          )}
        </AccountField>
      </VStack>
    </Form>
  );
}
