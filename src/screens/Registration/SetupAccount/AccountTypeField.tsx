import type { UseFormSetValue } from 'react-hook-form';
import { PickerField } from '#/components/Form/PickerField';
import { translate } from '#/core/texts';
import { AGENT_TYPES } from '#/core/vocabulary';
import type { SetupAccountValues } from './setupAccountSchema';

interface AccountTypeFieldProps {
  agent_type: string;
  error_agent_type?: string;
  setFieldValue: UseFormSetValue<SetupAccountValues>;
  isDisabled: boolean;
}

export function AccountTypeField({
  agent_type,
  error_agent_type,
  setFieldValue,
  isDisabled,
}: AccountTypeFieldProps) {
  return (
    <PickerField
      testID="setup-account-type"
      label={translate('setup_account_screen.account_type_field.label')}
      placeholder={translate('setup_account_screen.account_type_field.placeholder')}
      options={[
        {
          text: translate('setup_account_screen.account_type_field.options.private_seller'),
          key: AGENT_TYPES.PRIVATE_SELLER,
        },
        {
          text: translate('setup_account_screen.account_type_field.options.dealer'),
          key: AGENT_TYPES.DEALER,
        },
      ]}
      value={agent_type}
      error={error_agent_type}
      onChange={type => {
        setFieldValue('agent_type', type);
        // The ranges differ between the types.
        setFieldValue('number_of_cars', '');
      }}
      isDisabled={isDisabled}
    />
  );
}
