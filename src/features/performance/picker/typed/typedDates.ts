import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { dayjs } from '#/core/format/calendar';

/** The same in both languages. */
export const INPUT_FORMAT = 'MM/DD/YYYY';

export const datePickerFormatter = (date?: Date) => (date ? dayjs(date).format(INPUT_FORMAT) : '');

/** Puts the slashes in while digits are typed. Deleting is free. */
export function shapeTypedText(typed: string, before: string) {
  const text = toLatinDigits(typed).trim();
  if (text.length < before.length) return text;
  // The field's own limit would cut a pasted date that has blanks around it.
  const isFull = before.length === INPUT_FORMAT.length;
  if (isFull && text.length > before.length) return before;
  return text
    .replace(/^(\d{2})\W*(\d{2})?\W*(\d{4})?(\d*).*/, '$1/$2/$3$4')
    .replace(/\W+(\W)/g, '$1')
    .slice(0, INPUT_FORMAT.length);
}

/** The day that a text names. A day or a month past its end rolls over into the next. */
export function readTypedDate(text: string) {
  if (/[^\d/]/.test(text)) return undefined;
  const month = Number(text.slice(0, 2));
  const day = Number(text.slice(3, 5));
  const year = Number(text.slice(6, 10));
  return month && day && year ? new Date(year, month - 1, day) : undefined;
}
