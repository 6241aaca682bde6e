import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { dayjs } from '#/core/format/calendar';

/** The same in both languages. */
export const INPUT_FORMAT = 'MM/DD/YYYY';

export const datePickerFormatter = (date?: Date) => (date ? dayjs(date).format(INPUT_FORMAT) : '');

/** Whether something was put into a text, and nothing of it replaced. */
function isAddedTo(before: string, text: string) {
  const added = text.length - before.length;
  return [...before, ''].some((_, place) => text.slice(0, place) + text.slice(place + added) === before);
}

/** Puts the slashes in while digits are typed. Deleting is free, and a full date takes no more. */
export function shapeTypedText(typed: string, before: string) {
  const text = toLatinDigits(typed).trim();
  if (text.length < before.length) return text;
  // In place of the field's own limit: a pasted date may have blanks around it, or its time behind it.
  if (before.length === INPUT_FORMAT.length && isAddedTo(before, text)) return before;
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
