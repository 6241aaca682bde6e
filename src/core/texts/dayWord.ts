import { getCatalogueLanguage, translate } from './catalogue';
import { Language } from './Language';

/** The word "days" after a number. Arabic has a plural from 3 to 10 only. */
export function dayWord(count: number) {
  const isFew = count % 100 >= 3 && count % 100 <= 10;
  return isFew && getCatalogueLanguage() === Language.AR ? 'أيام' : translate('days');
}
