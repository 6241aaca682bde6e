import { type DateInput, DAY, dayjs, fromServer } from './calendar';
import { dateFormatter } from './dates';

export const isDateYesterday = (date: DateInput, now: DateInput = new Date()) =>
  dateFormatter(date) === dayjs(now).subtract(1, 'day').format(DAY);

/** How far a time of the marketplace lies after the start of the present UTC day, and its local time of day. */
export function relativeTimeFromNow(date: DateInput) {
  const local = fromServer(date);
  const total = local.diff(dayjs.utc().startOf('day'), 'hour');
  const days = Math.floor(total / 24);
  return { days, hours: total - days * 24, time: local.format('hh:mm a') };
}

/** 3 hours ago, in 2 days. In English. @public */
export const relativeTimeToLocalDate = (date: DateInput) => fromServer(date).fromNow();

export const differenceInSeconds = (from: DateInput, to: DateInput) =>
  fromServer(to).diff(fromServer(from), 'second');
/** @public */
export const differenceInMinutes = (from: DateInput, to: DateInput) =>
  fromServer(to).diff(fromServer(from), 'minute');
export const timeDaysDifference = (later: DateInput, earlier: DateInput) => dayjs(later).diff(earlier, 'day');

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The time that is left of a recording: 01:12. */
export function audioDurationTime(milliseconds: number) {
  // A player's position may run a little past the end.
  const seconds = Math.max(0, Math.floor(milliseconds / 1000)) || 0;
  return `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
}
