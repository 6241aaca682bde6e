import 'dayjs/locale/ar';
import { directed } from '@sellvane/platform/mirror/directed';
import { type DateInput, dayjs } from '#/core/format/calendar';
import { currentLanguage } from '#/core/texts';

/** In Arabic, a month before a number below 32 reads as that month of a year. */
const DAY_OF_YEAR = directed('MMM D', 'D MMM');

/** The picker names months and weekdays in the user's language. */
export const formatDate = (date: DateInput, format = DAY_OF_YEAR) =>
  dayjs(date).locale(currentLanguage).format(format);
