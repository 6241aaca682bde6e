import { dateFormatter, getFullMonth } from '#/core/format';
import type { FormatMessage } from '#/core/texts';

/** 5 March 2026, in the local time and the user's language; a text that is no date stays as it is. */
export function deletionDay(date: string, formatMessage: FormatMessage) {
  const local = dateFormatter(date);
  if (!local) return date;
  const [year, month, day] = local.split('-').map(Number);
  return `${day} ${getFullMonth(formatMessage)[month! - 1]} ${year}`;
}
