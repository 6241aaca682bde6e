import { fits, isFilled, type Rules } from '#/components/Form';
import { EMAIL, NAME } from '#/components/Form/patterns';
import { translate } from '#/core/texts';

export type NewAccount = {
  first_name: string;
  email: string;
  password: string;
  confirmPassword: string;
};

export const createAccountSchema = (): Rules<NewAccount> => ({
  first_name: [
    [isFilled, translate('create_account_screen.first_name_field.error_required')],
    [fits(NAME), translate('create_account_screen.first_name_field.error_valid')],
  ],
  email: [
    [isFilled, translate('create_account_screen.email_field.error_required')],
    [fits(EMAIL), translate('create_account_screen.email_field.error_valid')],
  ],
  password: [
    [fits(/^\S*$/), translate('create_account_screen.password_field.error_valid')],
    [isFilled, translate('create_account_screen.password_field.error_required')],
    [text => text.length >= 7, translate('create_account_screen.password_field.error_length')],
  ],
  confirmPassword: [
    [
      (text, { password }) => text === password,
      translate('create_account_screen.confirm_password_field.error_valid'),
    ],
  ],
});
