import { type DateInput, DAY, dayjs, inEmirates } from './calendar';

/** The days that figures are shown for. Both dates stand at the start of their local day. */
export interface PeriodRange {
  startDate: Date;
  endDate: Date;
}

/** A quick range: from so many days ago until today, whichever day that is when it is asked for. */
export interface QuickRange {
  days: number;
}

/** A range that was picked by its dates keeps them. */
export type Period = PeriodRange | QuickRange;

export function rangeOf(period: Period, now: DateInput = new Date()): PeriodRange {
  if (!('days' in period)) return period;
  const today = dayjs(now).startOf('day');
  return { startDate: today.subtract(period.days, 'day').toDate(), endDate: today.toDate() };
}

/** The first and last day of a period as the calendar names them, in whatever zone: 2024-05-01. */
export function daysOf(period: Period, now?: DateInput) {
  const { startDate, endDate } = rangeOf(period, now);
  return { startDate: dayjs(startDate).format(DAY), endDate: dayjs(endDate).format(DAY) };
}

/** The first and last day of a month in the Emirates, counted back from the present one, which ends today. */
export function getConsumptionStartAndEndDate(monthsBack: number) {
  const today = inEmirates(new Date());
  const month = today.subtract(monthsBack, 'month');
  return {
    startDate: month.startOf('month').format(DAY),
    endDate: (monthsBack === 0 ? today : month.endOf('month')).format(DAY),
  };
}

/** A day with the time at which a range starts or ends: 2024-05-01 00:00:00.000. Any other kind takes the present UTC time. */
export function CreditsConsumptionDateFormat(day: string, kind: 'start' | 'end' | '' = '') {
  const time = { start: '00:00:00.000', end: '23:59:59.999', '': dayjs.utc().format('HH:mm:ss.SSS') }[kind];
  return `${dayjs(day).format(DAY)} ${time}`;
}

interface QueryKeyParts {
  type?: string;
  id?: string | number | null;
  period?: Period;
}

/** The key under which the figures of a period are cached: performance-data-2024-05-01-2024-05-31, performance-data-30. */
export function getQueryKeyId({ type = '', id, period }: QueryKeyParts) {
  const days = period && ('days' in period ? [period.days] : Object.values(daysOf(period)));
  return [type, ...(days ?? []), ...(id ? [id] : [])].join('-');
}
