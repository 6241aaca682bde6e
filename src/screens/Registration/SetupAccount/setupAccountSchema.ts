import { fits, isFilled, type Rules } from '#/components/Form';
import { NAME } from '#/components/Form/patterns';
import { translate } from '#/core/texts';
import { isValidUaeMobileNumber } from '#/features/phone/uaeMobileNumber';

export const NAME_LENGTH = 60;
export const NUMBER_LENGTH = 9;

export type SetupAccountValues = {
  name_en: string;
  phone_number: string;
  agent_type: string;
  number_of_cars: string;
};

export const setupAccountSchema = (): Rules<SetupAccountValues> => {
  const invalidNumber = translate('setup_account_screen.mobile_field.error_valid');
  return {
    name_en: [
      [isFilled, translate('setup_account_screen.business_name_field.error_required')],
      [fits(NAME), translate('setup_account_screen.business_name_field.error_valid')],
    ],
    phone_number: [
      [fits(/^\S*$/), invalidNumber],
      [isFilled, translate('setup_account_screen.mobile_field.error_required')],
      [text => text.length === NUMBER_LENGTH && isValidUaeMobileNumber(text), invalidNumber],
    ],
    agent_type: [[isFilled, translate('setup_account_screen.account_type_field.error_required')]],
    number_of_cars: [[isFilled, translate('setup_account_screen.number_of_cars_field.error_required')]],
  };
};
