import { DAY, dayjs } from '#/core/format/calendar';
import type { BookingSlots } from '#/features/products/cotd/cotdApi';

export interface Day {
  /** A calendar day, the same in every time zone: "2026-03-11". */
  date: string;
  booked: boolean;
}

const WEEK = 7;

/** The offered days in their order. Fewer than a week are filled up with days that cannot be had. */
export function prepareSlotsToDisplay(slots: BookingSlots): Day[] {
  const days = Object.keys(slots)
    .sort()
    .map(date => ({ date, booked: Boolean(slots[date]?.booked) }));
  const last = days.at(-1);
  if (!last) return [];

  const filling = Array.from({ length: Math.max(0, WEEK - days.length) }, (_, index) => ({
    date: dayjs(last.date)
      .add(index + 1, 'day')
      .format(DAY),
    booked: true,
  }));
  return [...days, ...filling];
}
