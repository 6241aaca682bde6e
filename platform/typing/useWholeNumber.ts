import { useState } from 'react';
import { toLatinDigits } from '../mirror/directed';

/** Nothing here costs or counts as much, and a number of so many digits is still exact. */
const MOST_DIGITS = 12;

/** The digits of the whole number in a text, and the fraction behind it with its point. */
export function readWholeNumber(text: string) {
  const latin = toLatinDigits(text);
  // The point of "Dhs.92,500" follows a letter, and starts none.
  const [, fraction = ''] = /(?:^|[\s\d])(\.\d*)\D*$/.exec(latin) ?? [];
  const whole = fraction ? latin.slice(0, latin.lastIndexOf('.')) : latin;
  return { digits: whole.replace(/\D/g, ''), fraction };
}

const NOTHING = readWholeNumber('');

/**
 * For a field that takes whole numbers alone, and shows them as `written`. A fraction stays in sight while it is typed and
 * counts for nothing: without its point, "92,500.00" would be a hundred times as much.
 */
export function useWholeNumber(written: string, onChange: (digits: string) => void) {
  const [typed, setTyped] = useState(NOTHING);
  // A number from elsewhere, such as a button's, has no fraction.
  const isTyped = Number(typed.digits) === Number(readWholeNumber(written).digits);
  return {
    value: isTyped ? written + typed.fraction : written,
    onChangeText: (text: string) => {
      const next = readWholeNumber(text);
      if (next.digits.length > MOST_DIGITS) return;
      setTyped(next);
      onChange(next.digits);
    },
    onBlur: () => setTyped(NOTHING),
  };
}
