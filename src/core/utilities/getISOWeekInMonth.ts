import { dayjs, type DateInput } from '#/core/format/calendar';

/** The month of the Monday that began the date's week, and that Monday's week in it. */
export function getISOWeekInMonth(date: DateInput) {
  const monday = dayjs(date).startOf('isoWeek');
  return { month: monday.month() + 1, week: Math.ceil(monday.date() / 7) };
}
