import type { FormatMessage } from '#/core/texts';

export const getFullMonth = (formatMessage: FormatMessage) => [
  formatMessage('january'),
  formatMessage('february'),
  formatMessage('march'),
  formatMessage('april'),
  formatMessage('may'),
  formatMessage('june'),
  formatMessage('july'),
  formatMessage('august'),
  formatMessage('september'),
  formatMessage('october'),
  formatMessage('november'),
  formatMessage('december'),
];

export const getShortMonth = (formatMessage: FormatMessage) => [
  formatMessage('jan_short'),
  formatMessage('feb_short'),
  formatMessage('mar_short'),
  formatMessage('apr_short'),
  formatMessage('may_short'),
  formatMessage('jun_short'),
  formatMessage('jul_short'),
  formatMessage('aug_short'),
  formatMessage('sep_short'),
  formatMessage('oct_short'),
  formatMessage('nov_short'),
  formatMessage('dec_short'),
];

/** Begins with Sunday. */
export const getFullWeekday = (formatMessage: FormatMessage) => [
  formatMessage('sunday'),
  formatMessage('monday'),
  formatMessage('tuesday'),
  formatMessage('wednesday'),
  formatMessage('thursday'),
  formatMessage('friday'),
  formatMessage('saturday'),
];

/** Writes the first letter of each word as a capital. The style "capitalize" would make "Bmw" and "1St" on phones. */
export const capitalizeStringFormat = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

const TITLE_LENGTH = 15;

/** A title or a name as a header has room for it. */
export const shortTitle = (title = '') =>
  title.length > TITLE_LENGTH ? `${title.slice(0, TITLE_LENGTH)}...` : title;
