import 'dayjs/locale/ar';
import { dayjs, type DateInput } from '#/core/format/calendar';
import { currentLanguage } from '#/core/texts';

/** The picker names months and weekdays in the user's language. */
export const formatDate = (date: DateInput, format = 'MMM D') =>
  dayjs(date).locale(currentLanguage).format(format);
