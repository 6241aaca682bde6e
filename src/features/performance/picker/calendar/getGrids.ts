import type { PeriodRange } from '#/core/format';
import { dayjs } from '#/core/format/calendar';
import { isWithin } from '../choice';

const MONTHS_SHOWN = 4;

export interface DayCell {
  year: number;
  /** January is 0. */
  month: number;
  dayOfMonth: number;
  /** It is the first or the last day of the range. */
  selected: boolean;
  /** The range's band lies under it, rounded off on the sides that are cropped. */
  inRange: boolean;
  leftCrop: boolean;
  rightCrop: boolean;
  isToday: boolean;
  disabled: boolean;
}

/** The first days of the months on the calendar, which ends with the last day that may be chosen. */
export const monthsUpTo = (lastDay: Date) =>
  Array.from({ length: MONTHS_SHOWN }, (_, index) =>
    dayjs(lastDay)
      .startOf('month')
      .subtract(MONTHS_SHOWN - 1 - index, 'month')
      .toDate(),
  );

/** The weeks of a month, Sunday first. Places before its first and after its last day are empty. */
export function getGrids(first: Date, range: Partial<PeriodRange>, validRange: PeriodRange, today: Date) {
  const { startDate, endDate } = range;
  const year = first.getFullYear();
  const month = first.getMonth();
  const days = dayjs(first).daysInMonth();

  const cellOf = (dayOfMonth: number): DayCell | undefined => {
    if (dayOfMonth < 1 || dayOfMonth > days) return undefined;
    const date = new Date(year, month, dayOfMonth);
    const is = (other?: Date) => date.getTime() === other?.getTime();
    const [isFirst, isLast] = [dayOfMonth === 1, dayOfMonth === days];
    const isBetween = !!startDate && !!endDate && isWithin(date, { startDate, endDate });
    const inRange = isBetween && !(isFirst && is(endDate)) && !(isLast && is(startDate));
    return {
      year,
      month,
      dayOfMonth,
      selected: is(startDate) || is(endDate),
      inRange,
      // The band runs out to the edge of the calendar when it goes on in another row.
      leftCrop: is(startDate) || (isFirst && date.getDay() !== 0),
      rightCrop: is(endDate) || (isLast && date.getDay() !== 6),
      isToday: is(today),
      disabled: !isWithin(date, validRange),
    };
  };

  return Array.from({ length: Math.ceil((days + first.getDay()) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => cellOf(7 * week + column - first.getDay() + 1)),
  );
}
