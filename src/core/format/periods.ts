import { DAY, dayjs, type DateInput } from './calendar';

/** The seven days up to today. */
export function getDefaultPeriodDates() {
  const today = dayjs().hour(0).minute(0).second(0);
  return { startDate: today.subtract(7, 'day').toDate(), endDate: today.toDate() };
}

/** The first and last day of a month, counted back from the present one, which ends today. */
export function getConsumptionStartAndEndDate(monthsBack: number) {
  const today = dayjs();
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
  period?: { startDate: DateInput; endDate: DateInput } | null;
}

/** The key under which the figures of a period are cached: performance-data-2024-05-01-2024-05-31. */
export function getQueryKeyId({ type = '', id, period }: QueryKeyParts) {
  const days = period ? `-${dayjs(period.startDate).format(DAY)}-${dayjs(period.endDate).format(DAY)}` : '';
  return type + days + (id ? `-${id}` : '');
}
