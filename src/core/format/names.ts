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
