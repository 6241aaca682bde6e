import dayjs, { type ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

dayjs.extend(advancedFormat);
dayjs.extend(isoWeek);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(utc);

export { dayjs };

/** A date, a timestamp or an ISO text. A text without a zone is read as local time. */
export type DateInput = Exclude<ConfigType, undefined>;

export const DAY = 'YYYY-MM-DD';

/**
 * The marketplace writes UTC times without their zone, so they are read as local ones. This takes the clock's reading
 * for UTC, which makes them right.
 */
export const fromServer = (date: DateInput) => dayjs(date).utc(true).local();
