import { directed, inOnePiece } from '@sellvane/platform/mirror/directed';
import { translate } from '#/core/texts';
import { type DateInput, DAY, dayjs, fromServer, inEmirates } from './calendar';
import { getFullWeekday, getShortMonth } from './names';

/** Writes a time of the marketplace as a local one. Names of months are English in both languages. */
const writer = (pattern: string) => (date: DateInput) => {
  // A day without a time is that day everywhere.
  const local = typeof date === 'string' && /^\d{4}-\d\d-\d\d$/.test(date) ? dayjs(date) : fromServer(date);
  return local.isValid() ? local.format(pattern) : '';
};

const forScreen = (pattern: string) => (date: DateInput) => inOnePiece(writer(pattern)(date));

/** 05 Jun */
export const dateShort = forScreen('DD MMM');
/** 05 Jun 2024 */
export const dateLong = forScreen('DD MMM YYYY');
/** 5th Jun 2024 */
export const dateLongOrdinal = forScreen('Do MMM YYYY');
/** 5 Jun 2024 */
export const dateLongFormat = forScreen('D MMM YYYY');
/** June 5th */
export const dateLongFormatOrdinal = forScreen('MMMM Do');
/** Jun 5, 2024 */
export const dateLongFormatAutoRenew = forScreen('MMM D, YYYY');
/** Jun */
export const getMonths = writer('MMM');
/** 05/06/2024 */
export const fullDateFormat = writer('DD/MM/YYYY');
/** 2024-06-05 */
export const dateFormatter = writer(DAY);

/** The present time as the marketplace writes it, in UTC: 2024-06-05T14:03:09. */
export const getDateFormatted = () => dayjs.utc().format('YYYY-MM-DDTHH:mm:ss');

export interface TimeSlot {
  start_time?: string | null;
  end_time?: string | null;
}

/** 9:00 AM - 11:00 AM, by the clocks of the Emirates. A slot without a zone is written by them. */
export function getPreferredTimeText({ start_time, end_time }: TimeSlot) {
  const timeIn = (text: string) =>
    (/(Z|[+-]\d\d:?\d\d)$/.test(text) ? inEmirates(text) : dayjs.utc(text)).format('LT');
  const start = start_time ? timeIn(start_time) : '';
  return inOnePiece(end_time ? `${start} - ${timeIn(end_time)}` : start);
}

/** The two lines of a day card, in the user's language. */
export function getDateWeekAndDate(date: DateInput) {
  const day = dayjs(date);
  const isTomorrow = day.isSame(dayjs().add(1, 'day'), 'day');
  return {
    weekText: isTomorrow ? translate('tomorrow') : (getFullWeekday()[day.day()] ?? ''),
    dateText: `${day.format('DD')}${directed(', ', ' ')}${getShortMonth()[day.month()] ?? ''}`,
  };
}
