export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The marketplace writes times in UTC: "2026-01-12T06:00:00.000Z". */
export const dateTime = (time: number) => new Date(time).toISOString();

/** The auction back office writes them in the zone of the Emirates: "2026-01-12T10:00:00.000+04:00". */
export const gulfTime = (time: number) => new Date(time + 4 * HOUR).toISOString().replace('Z', '+04:00');

export const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day in the Emirates: dealers count their credits, and say "yesterday", by their own clock. */
export const gulfDayOf = (time: number) => dayOf(time + 4 * HOUR);

/** The first moment of that day. */
export const gulfDayStart = (time: number) => time - ((time + 4 * HOUR) % DAY);

/** The first moment of the month in the Emirates, or of one so many months later. */
export function monthStart(time: number, monthsLater = 0) {
  const date = new Date(time + 4 * HOUR);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + monthsLater) - 4 * HOUR;
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The day in the Emirates: "04 Feb 2026" */
export function displayDate(time: number) {
  const date = new Date(time + 4 * HOUR);
  return `${String(date.getUTCDate()).padStart(2, '0')} ${MONTHS[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
}
