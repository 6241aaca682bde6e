import { isValidPhoneNumber, parsePhoneNumberWithError } from 'libphonenumber-js/mobile';

export const UAE_COUNTRY_CODE = '+971';

/** Given the digits after the country code. */
export const isValidUaeMobileNumber = (digits: string) => isValidPhoneNumber(UAE_COUNTRY_CODE + digits, 'AE');

/** The whole number in the digits that the back end reads, also when an Arabic keyboard typed it. */
export const fullUaeNumber = (digits: string): string =>
  parsePhoneNumberWithError(UAE_COUNTRY_CODE + digits).number;
