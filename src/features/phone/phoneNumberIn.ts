import { findPhoneNumbersInText } from 'libphonenumber-js/core';
import numberingPlans from 'libphonenumber-js/metadata.min.json';

/**
 * The first phone number in what somebody has typed, in the international form: "call 5pm, 050–123 4567" holds
 * "+971501234567". Undefined when nothing in it can be a phone number: better no call than one to a stranger.
 */
export function phoneNumberIn(typed: string | undefined): string | undefined {
  const text = String(typed ?? '')
    // Phones copy invisible marks along with a number.
    .replace(/\p{Cf}/gu, '')
    // A word ends a number; every other sign stands for a gap within one.
    .replace(/\p{L}+/gu, ';')
    .replace(/[^\p{Nd}+()/;]+/gu, ' ');
  // What is no number here may be one from abroad that lacks its plus.
  return firstNumber(text) ?? firstNumber(text.replace(/\p{Nd}/u, '+$&'));
}

const firstNumber = (text: string) => findPhoneNumbersInText(text, 'AE', numberingPlans)[0]?.number.number;
