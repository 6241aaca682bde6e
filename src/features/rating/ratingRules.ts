import type { RatingPopupInfo } from '#/core/storage';
import { getISOWeekInMonth } from '#/core/utilities';

const LEAST_STARTS = 10;
const CHECKS_BETWEEN_PROMPTS = 5;

const isRegular = ({ mainCounter = 0 }: RatingPopupInfo) => mainCounter >= LEAST_STARTS;

/** Counts a chance to ask. The count goes on while either the week's number or the month is the recorded one. */
export function afterCheck(record: RatingPopupInfo, now: Date): RatingPopupInfo {
  if (!isRegular(record)) return record;
  const { week, month } = getISOWeekInMonth(now);
  const { currentWeek = week, currentMonth = month, timesAWeek = 0 } = record;
  const beginsAnew = !timesAWeek || (week !== currentWeek && month !== currentMonth);
  return {
    ...record,
    onceAMonth: Boolean(record.onceAMonth) && month === currentMonth,
    ...(beginsAnew
      ? { currentWeek: week, currentMonth: month, timesAWeek: 1 }
      : { currentWeek, currentMonth, timesAWeek: timesAWeek + 1 }),
  };
}

/** Whether the check that left this record asks. */
export const isPromptDue = (record: RatingPopupInfo, force: boolean) =>
  isRegular(record) &&
  !record.onceAMonth &&
  (force || (record.timesAWeek ?? 0) % CHECKS_BETWEEN_PROMPTS === 0);

/** The recorded month may be an earlier one, in which the count began: the answer holds for the present one. */
export const afterAnswer = (record: RatingPopupInfo, now: Date): RatingPopupInfo => ({
  ...record,
  mainCounter: 0,
  onceAMonth: true,
  currentMonth: getISOWeekInMonth(now).month,
});
