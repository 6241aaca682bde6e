import { dayjs, fromServer, type DateInput } from './calendar';

/** Whether a date lies so far before the present UTC day that "a day ago" fits it. */
export function isDateYesterday(date: string) {
  const day = dayjs(date.split('T')[0]);
  const hours = dayjs.utc().startOf('day').diff(day, 'hour', true);
  return hours >= 21.5 && hours < 36;
}

/** How far a time of the marketplace lies after the start of the present UTC day, and its local time of day. */
export function relativeTimeFromNow(date: DateInput) {
  const local = fromServer(date);
  const total = local.diff(dayjs.utc().startOf('day'), 'hour');
  const days = Math.floor(total / 24);
  return { days, hours: total - days * 24, time: local.format('hh:mm a') };
}

/** 3 hours ago, in 2 days. In English. */
export const relativeTimeToLocalDate = (date: string) => dayjs(`${date}+00:00`).fromNow();

export const differenceInSeconds = (from: DateInput, to: DateInput) => dayjs(to).diff(from, 'second');
export const differenceInMinutes = (from: DateInput, to: DateInput) => dayjs(to).diff(from, 'minute');
export const timeDaysDifference = (later: DateInput, earlier: DateInput) => dayjs(later).diff(earlier, 'day');

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The time that is left of a recording: 01:12. */
export function audioDurationTime(milliseconds: number) {
  // A player's position may run a little past the end.
  const seconds = Math.max(0, Math.floor(milliseconds / 1000)) || 0;
  return `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
}
