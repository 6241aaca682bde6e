import { z } from 'zod';
import type { FormatMessage, TextKey } from '#/core/texts';

const NAME = /^[A-Za-z0-9.'-]+(\s[A-Za-z0-9.'-]+)*$/;
const EMAIL = /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/;

export type NewAccount = z.infer<ReturnType<typeof createAccountSchema>>;

/** What a new account must be like. The rules of a field stand in the order in which their texts go before one another. */
export function createAccountSchema(formatMessage: FormatMessage) {
  const say = (key: TextKey) => formatMessage(key);
  const invalidName = say('create_account_screen.first_name_field.error_valid');
  const invalidEmail = say('create_account_screen.email_field.error_valid');
  return z
    .object({
      first_name: z
        .string()
        .min(1, say('create_account_screen.first_name_field.error_required'))
        .regex(NAME, invalidName),
      email: z
        .string()
        .min(1, say('create_account_screen.email_field.error_required'))
        .regex(EMAIL, invalidEmail)
        .regex(z.regexes.email, invalidEmail),
      password: z
        .string()
        .regex(/^\S*$/, say('create_account_screen.password_field.error_valid'))
        .min(1, say('create_account_screen.password_field.error_required'))
        .min(7, say('create_account_screen.password_field.error_length')),
      confirmPassword: z.string(),
    })
    .refine(({ password, confirmPassword }) => confirmPassword === password, {
      path: ['confirmPassword'],
      message: say('create_account_screen.confirm_password_field.error_valid'),
      // Also while other fields are wrong.
      when: () => true,
    });
}
