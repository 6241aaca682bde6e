import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Controller, useForm, useWatch } from 'react-hook-form';
import { FormField, FormInput, isFilled, rulesResolver } from '#/components/Form';
import { VStack } from '#/components/kit';
import { useParams, useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { EmployeeStep } from '../EmployeeStep';
import { useEmailCheck } from './useEmailCheck';

/** Who the employee is, and what they do. Of one who is there already, only the role can be changed. */
export function UserInfoForm() {
  const navigation = useNavigation();
  const routes = useRoutes();
  const { id, group, employee = '', role = '' } = useParams<'UserInfoForm'>() ?? {};
  const isEditing = id !== undefined;

  const title = translate(isEditing ? 'edit_user_details' : 'add_user');
  useLayoutEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);

  const { control, getValues, setValue, setFocus, trigger, clearErrors, handleSubmit } = useForm({
    values: { employee, role },
    resolver: rulesResolver<{ employee: string; role: string }>({
      employee: [[isFilled, translate('user_profile_required')]],
      role: [],
    }),
  });
  const { check, checkForSellvaneAccount } = useEmailCheck({
    read: () => getValues('employee'),
    clear: () => setValue('employee', ''),
  });
  const email = useWatch({ control, name: 'employee' });
  const isAccepted = check?.email === email ? check.isAccepted : undefined;
  const mayGoOn = isEditing || isAccepted === true;

  const leaveEmail = async () => {
    if (!isEditing && (await trigger('employee'))) checkForSellvaneAccount();
  };
  const submit = handleSubmit(values => {
    if (mayGoOn) routes.open('SelectUserPermission', { ...values, id, group });
  });

  return (
    <EmployeeStep buttonTitle="next" isDisabled={!mayGoOn} isLoading={isAccepted === false} onSubmit={submit}>
      <VStack gap="$6">
        <Controller
          name="employee"
          control={control}
          render={({ field: { ref, value, onChange }, fieldState }) => (
            <FormField
              label={translate('email_address')}
              error={fieldState.error?.message}
              isDisabled={isEditing}
            >
              <FormInput
                testID="add-user-email-field"
                ref={ref}
                value={value}
                placeholder={translate('email_placeholder')}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
                returnKeyType="next"
                submitBehavior="submit"
                onChangeText={text => {
                  clearErrors('employee');
                  onChange(text.trim());
                }}
                onBlur={() => void leaveEmail()}
                onSubmitEditing={() => setFocus('role')}
              />
            </FormField>
          )}
        />
        <Controller
          name="role"
          control={control}
          render={({ field: { ref, value, onChange } }) => (
            <FormField label={translate('user_profile_adding_role')} isRequired={false}>
              <FormInput
                testID="add-user-role-field"
                ref={ref}
                value={value}
                placeholder={translate('user_profile_adding_role')}
                returnKeyType="send"
                onChangeText={onChange}
                onBlur={() => clearErrors('employee')}
                onSubmitEditing={() => void submit()}
              />
            </FormField>
          )}
        />
      </VStack>
    </EmployeeStep>
  );
}
