import { fullDateFormat, isDateYesterday } from '#/core/format';
import type { FormatMessage } from '#/core/texts';

/** The day of a lead or a call as its row says it. */
export function dayOf(date: string | undefined, formatMessage: FormatMessage) {
  if (!date) return { text: '', isYesterday: false };
  const isYesterday = isDateYesterday(date);
  return { text: isYesterday ? formatMessage('yesterday') : fullDateFormat(date), isYesterday };
}
