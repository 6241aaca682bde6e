import { z } from 'zod';
import type { FormatMessage } from '#/core/texts';
import { isValidUaeMobileNumber } from './uaeMobileNumber';

export const NAME_LENGTH = 60;
export const NUMBER_LENGTH = 9;

/** The back end keeps business names in Latin letters, one space between words. */
const BUSINESS_NAME = /^[A-Za-z0-9.'-]+(\s[A-Za-z0-9.'-]+)*$/;

export function setupAccountSchema(formatMessage: FormatMessage) {
  const invalidNumber = formatMessage('setup_account_screen.mobile_field.error_valid');
  return z.object({
    name_en: z
      .string()
      .min(1, formatMessage('setup_account_screen.business_name_field.error_required'))
      .regex(BUSINESS_NAME, formatMessage('setup_account_screen.business_name_field.error_valid')),
    phone_number: z
      .string()
      .regex(/^\S*$/, invalidNumber)
      .min(1, formatMessage('setup_account_screen.mobile_field.error_required'))
      .length(NUMBER_LENGTH, invalidNumber)
      .refine(isValidUaeMobileNumber, invalidNumber),
    agent_type: z.string().min(1, formatMessage('setup_account_screen.account_type_field.error_required')),
    number_of_cars: z
      .string()
      .min(1, formatMessage('setup_account_screen.number_of_cars_field.error_required')),
  });
}

export type SetupAccountValues = z.infer<ReturnType<typeof setupAccountSchema>>;
