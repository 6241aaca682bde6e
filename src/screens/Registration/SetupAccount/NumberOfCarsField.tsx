import type { UseFormSetValue } from 'react-hook-form';
import { PickerField } from '#/components/Form/PickerField';
import { translate } from '#/core/texts';
import { AGENT_TYPES } from '#/core/vocabulary';
import type { SetupAccountValues } from './setupAccountSchema';

interface NumberOfCarsFieldProps {
  agent_type: string;
  number_of_cars: string;
  error_number_of_cars?: string;
  setFieldValue: UseFormSetValue<SetupAccountValues>;
  isDisabled: boolean;
}

const DEALER_RANGES = ['15-30', '30+'];
const SELLER_RANGES = ['2-5', '5-10', '10+'];

export function NumberOfCarsField({
  agent_type,
  number_of_cars,
  error_number_of_cars,
  setFieldValue,
  isDisabled,
}: NumberOfCarsFieldProps) {
  const ranges = agent_type === AGENT_TYPES.DEALER ? DEALER_RANGES : SELLER_RANGES;
  return (
    <PickerField
      testID="setup-account-cars"
      label={translate('setup_account_screen.number_of_cars_field.label')}
      placeholder={translate('setup_account_screen.number_of_cars_field.placeholder')}
      options={ranges.map(range => ({ text: range, key: range }))}
      value={number_of_cars}
      error={error_number_of_cars}
      onChange={range => setFieldValue('number_of_cars', range)}
      isDisabled={isDisabled}
    />
  );
}
