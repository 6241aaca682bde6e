import { type DateInput, dayjs } from '#/core/format/calendar';
import { getLeadsAnnouncementInfo, saveLeadsAnnouncementInfo } from '#/core/storage';

interface LeadsAnnouncementInfo {
  currentMonth: number;
  /** How many months the announcement has been due in. */
  monthCounter: number;
}

/** Whether the announcement of the leads is due, as it is once a month. Counts this month as done. */
export async function checkLeadsModalAlreadyDisplayedInMonth() {
  const { month } = getISOWeekInMonth(new Date());
  const { currentMonth, monthCounter = 0 } = JSON.parse(
    getLeadsAnnouncementInfo() || '{}',
  ) as Partial<LeadsAnnouncementInfo>;

  const display = currentMonth !== month;
  const counter = display ? monthCounter + 1 : monthCounter;
  const info: LeadsAnnouncementInfo = { currentMonth: month, monthCounter: counter };
  saveLeadsAnnouncementInfo(JSON.stringify(info));
  return { counter, display };
}

/** The month of the Monday that began the date's week, and that Monday's week in it. */
export function getISOWeekInMonth(date: DateInput) {
  const monday = dayjs(date).startOf('isoWeek');
  return { month: monday.month() + 1, week: Math.ceil(monday.date() / 7) };
}
