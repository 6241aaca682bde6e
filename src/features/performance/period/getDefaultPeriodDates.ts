import type { PeriodRange } from '#/core/format';
import { dayjs } from '#/core/format/calendar';
import { StatsPeriod } from '#/core/vocabulary';

const DEFAULT_PERIOD_DAYS = StatsPeriod.Month;

/** From so many days ago until today. */
export function getDefaultPeriodDates(days: number = DEFAULT_PERIOD_DAYS, now = new Date()): PeriodRange {
  const today = dayjs(now).startOf('day');
  return { startDate: today.subtract(days, 'day').toDate(), endDate: today.toDate() };
}
