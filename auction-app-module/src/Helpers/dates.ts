// Names are English in both languages. A date that is missing, or none, gives the empty text.
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

for (const plugin of [localizedFormat, relativeTime]) dayjs.extend(plugin);

function textOf(value: ConfigType, write: (date: Dayjs) => string) {
  const date = dayjs(value ?? null).locale('en');
  return date.isValid() ? write(date) : '';
}

export const getDateInDesiredFormat = (date: ConfigType, format?: string) =>
  textOf(date, each => each.format(format));

/** @public */
export const getDateDesiredFormat = (date: ConfigType = Date.now(), format = 'hh:mm A MMM DD, YYYY') =>
  getDateInDesiredFormat(date, format);

export const getInvoiceTransactionDate = (
  date: ConfigType,
  dateFormat = 'DD-MMM-YYYY',
  timeFormat = 'hh:mm a',
) => getDateInDesiredFormat(date, `${dateFormat} [at] ${timeFormat}`);

export const getHoursPassedFormat = (date: ConfigType, now = Date.now()) =>
  textOf(date, each => `${each.from(now, true)} ago`);

/** @public */
export const getCreatedAtTimeDate = (date: ConfigType, format: string, now = Date.now()) =>
  textOf(date, each => {
    const hours = dayjs(now).diff(each, 'hour', true);
    return hours > 24 ? each.format(format) : `${Math.trunc(hours)} hours ago`;
  });

/** Weeks begin on Sunday. */
export const getRelativeTimeForNotification = (date: ConfigType, now = Date.now()) =>
  textOf(date, each => {
    if (each.isSame(now, 'week')) return each.format('dddd [at] h:mm A');
    return each.format(each.add(1, 'week').isSame(now, 'week') ? '[Last] dddd [at] h:mm A' : 'MM/DD/YYYY');
  });

/** The day of a message. */
export const formatDate = (date: ConfigType, now = Date.now()) =>
  textOf(date, each => {
    const days = dayjs(now).startOf('day').diff(each.startOf('day'), 'day');
    return ['Today', 'Yesterday'][days] ?? each.format(days < 7 ? 'dddd' : 'ddd, DD MMM');
  });

/** @public */
export const getCurrentYear = () => dayjs().year();

/** @public */
export const getCurrentDate = (format?: string) => getDateInDesiredFormat(Date.now(), format);

export const calculateEndSoon = (minutes: number, format: string) =>
  getDateInDesiredFormat(dayjs().add(minutes, 'minute'), format);

/** @public */
export const calculateRecentlyAdded = (minutes: number, format: string) => calculateEndSoon(-minutes, format);
