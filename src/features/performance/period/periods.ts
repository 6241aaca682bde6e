import type { PeriodRange } from '#/core/format';
import { dayjs } from '#/core/format/calendar';
import { StatsPeriod } from '#/core/vocabulary';

const DEFAULT_PERIOD_DAYS = StatsPeriod.Month;

/** From so many days ago until today. */
export function getDefaultPeriodDates(days: number = DEFAULT_PERIOD_DAYS, now = new Date()): PeriodRange {
  const today = dayjs(now).startOf('day');
  return { startDate: today.subtract(days, 'day').toDate(), endDate: today.toDate() };
}

/** The quick ranges; `value` is the number of days before today. */
export const customTabItems = [
  { id: 1, text: 'last_7_days', value: StatsPeriod.Week, testID: '7days-chip-btn' },
  { id: 2, text: 'last_15_days', value: StatsPeriod.HalfMonth, testID: '15days-chip-btn' },
  { id: 3, text: 'last_30_days', value: StatsPeriod.Month, testID: '30days-chip-btn' },
  { id: 4, text: 'last_90_days', value: StatsPeriod.ThreeMonths, testID: '90days-chip-btn' },
] as const;

/** The quick range of the default period. */
export const DEFAULT_TAB = 3;
/** Stands for a range that was tapped or typed. */
export const NO_TAB = -1;
