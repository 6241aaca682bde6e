import { useForm } from 'react-hook-form';
import { Form, PasswordField, rulesResolver, TextField } from '#/components/Form';
import { useField } from '#/components/Form/useField';
import { VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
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
  const name = useField(control, 'first_name');
  const email = useField(control, 'email');
  const password = useField(control, 'password', 'confirmPassword');
  const confirmation = useField(control, 'confirmPassword');
  const { dirtyFields } = formState;
  const isFilled = Object.keys(empty).every(key => dirtyFields[key as keyof NewAccount]);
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
        <TextField
          {...name}
          isDisabled={isLoading}
          label={translate('create_account_screen.first_name_field.label')}
          placeholder={translate('create_account_screen.first_name_field.placeholder')}
          maxLength={60}
          autoComplete="name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('email')}
        />
        <TextField
          {...email}
          isDisabled={isLoading}
          label={translate('create_account_screen.email_field.label')}
          placeholder={translate('create_account_screen.email_field.placeholder')}
          autoCapitalize="none"
          textContentType="username"
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
        />
        <PasswordField
          {...password}
          isDisabled={isLoading}
          testID="signup-password-field"
          label={translate('create_account_screen.password_field.label')}
          placeholder={translate('create_account_screen.password_field.placeholder')}
          maxLength={30}
          textContentType="newPassword"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('confirmPassword')}
        />
        <PasswordField
          {...confirmation}
          isDisabled={isLoading}
          testID="signup-confirm-password-field"
          label={translate('create_account_screen.confirm_password_field.label')}
          placeholder={translate('create_account_screen.confirm_password_field.placeholder')}
          isInvalid={Boolean(password.error || confirmation.error)}
          maxLength={30}
          textContentType="newPassword"
          onSubmitEditing={() => isFilled && !isLoading && submit()}
        />
      </VStack>
    </Form>
  );
}
