import { useForm } from 'react-hook-form';
import { isFilled, rulesResolver, TextField } from '#/components/Form';
import { useField } from '#/components/Form/useField';
import { VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useHeader, useParams, useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { EmployeeStep } from '../EmployeeStep';
import { useEmailCheck } from './useEmailCheck';
import { usePresentEmployee } from './usePresentEmployee';

/** Who the employee is, and what they do. Of one who is there already, only the role can be changed. */
export function UserInfoForm() {
  const routes = useRoutes();
  const present = usePresentEmployee(useParams<'UserInfoForm'>());
  const { id, group, employee = '', role = '' } = present.employee ?? {};
  const isEditing = id !== undefined;

  useHeader({ title: translate(isEditing ? 'edit_user_details' : 'add_user') });

  const { control, getValues, setValue, setFocus, trigger, clearErrors, handleSubmit, formState } = useForm({
    values: { employee, role },
    resetOptions: { keepDirtyValues: true },
    resolver: rulesResolver<{ employee: string; role: string }>({
      employee: [[isFilled, translate('user_profile_required')]],
      role: [],
    }),
  });
  const checkEmail = useEmailCheck({
    read: () => getValues('employee'),
    clear: () => setValue('employee', ''),
  });
  const email = useField(control, 'employee');
  const job = useField(control, 'role');

  const leaveEmail = async () => {
    if (!isEditing && (await trigger('employee'))) await checkEmail();
  };
  // A tap on the button does not take the focus from the field on phones, so the address may not have been checked yet.
  const submit = handleSubmit(async () => {
    if (isEditing || (await checkEmail())) routes.open('SelectUserPermission', { ...getValues(), id, group });
  });

  if (present.isLoading) return <Loader isPage />;
  if (present.hasFailed) return <LoadFailure mt="$16" />;

  return (
    <EmployeeStep buttonTitle="next" isLoading={formState.isSubmitting} onSubmit={submit}>
      <VStack gap="$6">
        <TextField
          {...email}
          testID="add-user-email-field"
          label={translate('email_address')}
          isDisabled={isEditing}
          placeholder={translate('email_placeholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          returnKeyType="next"
          submitBehavior="submit"
          onChangeText={text => {
            clearErrors('employee');
            email.onChangeText(text.trim());
          }}
          onBlur={() => void leaveEmail()}
          onSubmitEditing={() => setFocus('role')}
        />
        <TextField
          {...job}
          testID="add-user-role-field"
          label={translate('user_profile_adding_role')}
          isRequired={false}
          placeholder={translate('user_profile_adding_role')}
          autoCorrect
          returnKeyType="send"
          onBlur={() => clearErrors('employee')}
          onSubmitEditing={() => void submit()}
        />
      </VStack>
    </EmployeeStep>
  );
}
