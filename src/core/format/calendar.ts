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

/** A date, a timestamp or an ISO text. */
export type DateInput = Exclude<ConfigType, undefined>;

export const DAY = 'YYYY-MM-DD';

/** The local time of a back end's. A text without a zone means UTC. */
export const fromServer = (date: DateInput) => dayjs.utc(date).local();

/** The same by the clocks of the Emirates, wherever the phone is: for what belongs to a day or an hour there. */
export const inEmirates = (date: DateInput) => dayjs.utc(date).utcOffset(4);
