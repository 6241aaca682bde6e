import { isValidPhoneNumber, type MetadataJson, parsePhoneNumberWithError } from 'libphonenumber-js/core';
import uaeNumberingPlan from './uaeNumberingPlan.json';

export const UAE_COUNTRY_CODE = '+971';

/** The library's entry for the UAE. Those of all countries would add 100 KB to each form. */
const plan = uaeNumberingPlan as unknown as MetadataJson;

/** Given the digits after the country code. */
export const isValidUaeMobileNumber = (digits: string) =>
  isValidPhoneNumber(UAE_COUNTRY_CODE + digits, 'AE', plan);

/** The whole number in the digits that the back end reads, also when an Arabic keyboard typed it. */
export const fullUaeNumber = (digits: string): string =>
  parsePhoneNumberWithError(UAE_COUNTRY_CODE + digits, plan).number;
