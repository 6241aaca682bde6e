import { useForm } from 'react-hook-form';
import { Form, FormInput, rulesResolver } from '#/components/Form';
import { ControlledField } from '#/components/Form/ControlledField';
import { VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { PasswordField } from '#/components/PasswordField';
import { translate } from '#/core/texts';
import { createAccountSchema, type NewAccount } from './createAccountSchema';
import { useSignUp } from './useSignUp';

const empty: NewAccount = { first_name: '', email: '', password: '', confirmPassword: '' };

export function CreateAccountForm() {
  const { signUp, isLoading } = useSignUp();
  const { control, handleSubmit, setFocus, formState } = useForm({
    defaultValues: empty,
    resolver: rulesResolver(createAccountSchema()),
  });
  const { dirtyFields, errors } = formState;
  const isFilled = Object.keys(empty).every(name => dirtyFields[name as keyof NewAccount]);
  const submit = handleSubmit(signUp);

  return (
    <Form
      buttonTitle={translate('common.continue')}
      buttonProps={{ testID: 'signup-continue-btn', isDisabled: !isFilled }}
      isLoading={isLoading}
      onSubmit={submit}
    >
      <VStack gap="$6">
        <PageTitle>{translate('create_account_screen.title')}</PageTitle>
        <ControlledField name="first_name" control={control} texts="create_account_screen.first_name_field">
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
        </ControlledField>
        <ControlledField name="email" control={control} texts="create_account_screen.email_field">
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
        </ControlledField>
        <ControlledField
          name="password"
          control={control}
          texts="create_account_screen.password_field"
          checksAlong="confirmPassword"
        >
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
        </ControlledField>
        <ControlledField
          name="confirmPassword"
          control={control}
          texts="create_account_screen.confirm_password_field"
          isInvalid={Boolean(errors.password)}
        >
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
        </ControlledField>
      </VStack>
    </Form>
  );
}
