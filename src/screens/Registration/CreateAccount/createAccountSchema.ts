import { fits, isFilled, type Rules } from '#/components/Form';
import { EMAIL, NAME } from '#/components/Form/patterns';
import type { FormatMessage } from '#/core/texts';

export type NewAccount = {
  first_name: string;
  email: string;
  password: string;
  confirmPassword: string;
};

export const createAccountSchema = (formatMessage: FormatMessage): Rules<NewAccount> => ({
  first_name: [
    [isFilled, formatMessage('create_account_screen.first_name_field.error_required')],
    [fits(NAME), formatMessage('create_account_screen.first_name_field.error_valid')],
  ],
  email: [
    [isFilled, formatMessage('create_account_screen.email_field.error_required')],
    [fits(EMAIL), formatMessage('create_account_screen.email_field.error_valid')],
  ],
  password: [
    [fits(/^\S*$/), formatMessage('create_account_screen.password_field.error_valid')],
    [isFilled, formatMessage('create_account_screen.password_field.error_required')],
    [text => text.length >= 7, formatMessage('create_account_screen.password_field.error_length')],
  ],
  confirmPassword: [
    [
      (text, { password }) => text === password,
      formatMessage('create_account_screen.confirm_password_field.error_valid'),
    ],
  ],
});
