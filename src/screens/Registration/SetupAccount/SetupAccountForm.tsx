import { isIOS } from '@sellvane/platform/device';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Form, rulesResolver, TextField } from '#/components/Form';
import { PhoneField } from '#/components/Form/PhoneField';
import { useField } from '#/components/Form/useField';
import { Checkbox, CheckboxIcon, CheckboxIndicator, CheckboxLabel, VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { TextLink } from '#/components/TextLink';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { UAE_COUNTRY_CODE } from '#/features/phone/uaeMobileNumber';
import { AccountTypeField } from './AccountTypeField';
import { NumberOfCarsField } from './NumberOfCarsField';
import { NAME_LENGTH, NUMBER_LENGTH, setupAccountSchema } from './setupAccountSchema';
import { useSetupAccount } from './useSetupAccount';

/** Asks a new dealer for the business, its number and its size. */
export function SetupAccountForm() {
  const routes = useRoutes();
  const [hasConsent, setConsent] = useState(false);
  const { submit, isLoading } = useSetupAccount();
  const { control, handleSubmit, setFocus, setValue } = useForm({
    resolver: rulesResolver(setupAccountSchema()),
    defaultValues: { name_en: '', phone_number: '', agent_type: '', number_of_cars: '' },
  });
  const name = useField(control, 'name_en');
  const phone = useField(control, 'phone_number');
  const values = useWatch({ control });
  const isComplete = Object.values(values).every(Boolean) && hasConsent;

  return (
    <Form
      buttonTitle={translate('common.continue')}
      buttonProps={{ testID: 'setup-account-continue', isDisabled: !isComplete }}
      isLoading={isLoading}
      onSubmit={handleSubmit(submit)}
    >
      <VStack gap="$6">
        <PageTitle>{translate('setup_account_screen.title')}</PageTitle>
        <TextField
          {...name}
          isDisabled={isLoading}
          testID="setup-account-name"
          label={translate('setup_account_screen.business_name_field.label')}
          placeholder={translate('setup_account_screen.business_name_field.placeholder')}
          maxLength={NAME_LENGTH}
          keyboardType={isIOS ? 'ascii-capable' : 'visible-password'}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('phone_number')}
        />
        <PhoneField
          {...phone}
          isDisabled={isLoading}
          testID="setup-account-number"
          label={translate('setup_account_screen.mobile_field.label')}
          placeholder={translate('setup_account_screen.mobile_field.placeholder')}
          countryCode={UAE_COUNTRY_CODE}
          maxLength={NUMBER_LENGTH}
          returnKeyType="send"
        />
        <AccountTypeField
          agent_type={values.agent_type ?? ''}
          setFieldValue={setValue}
          isDisabled={isLoading}
        />
        <NumberOfCarsField
          agent_type={values.agent_type ?? ''}
          number_of_cars={values.number_of_cars ?? ''}
          setFieldValue={setValue}
          isDisabled={!values.agent_type || isLoading}
        />
        <VStack alignItems="flex-start">
          <Checkbox
            testID="setup-account-consent"
            value="privacyPolicy"
            minH={44}
            isChecked={hasConsent}
            isDisabled={isLoading}
            onChange={setConsent}
          >
            <CheckboxIndicator me="$2">
              <CheckboxIcon />
            </CheckboxIndicator>
            <CheckboxLabel>{translate('setup_account_screen.agree_privacy_policy')}</CheckboxLabel>
          </Checkbox>
          <TextLink variant="caption" onPress={() => routes.open('PrivacyPolicy')}>
            {translate('setup_account_screen.view_privacy_policy')}
          </TextLink>
        </VStack>
      </VStack>
    </Form>
  );
}
