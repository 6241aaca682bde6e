import { translate } from '#/core/texts';

export const getFullMonth = () => [
  translate('january'),
  translate('february'),
  translate('march'),
  translate('april'),
  translate('may'),
  translate('june'),
  translate('july'),
  translate('august'),
  translate('september'),
  translate('october'),
  translate('november'),
  translate('december'),
];

export const getShortMonth = () => [
  translate('jan_short'),
  translate('feb_short'),
  translate('mar_short'),
  translate('apr_short'),
  translate('may_short'),
  translate('jun_short'),
  translate('jul_short'),
  translate('aug_short'),
  translate('sep_short'),
  translate('oct_short'),
  translate('nov_short'),
  translate('dec_short'),
];

/** Begins with Sunday. */
export const getFullWeekday = () => [
  translate('sunday'),
  translate('monday'),
  translate('tuesday'),
  translate('wednesday'),
  translate('thursday'),
  translate('friday'),
  translate('saturday'),
];

const TITLE_LENGTH = 15;

/** A title or a name as a header has room for it. */
export const shortTitle = (title = '') =>
  title.length > TITLE_LENGTH ? `${title.slice(0, TITLE_LENGTH)}...` : title;
