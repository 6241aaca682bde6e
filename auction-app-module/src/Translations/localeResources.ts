import { ar } from './ar';
import { en } from './en';
import { LOCALE_LIST } from './languages';

export const AVAILABLE_LANGUAGES = { en, ar };

type Catalogue = (typeof AVAILABLE_LANGUAGES)[keyof typeof AVAILABLE_LANGUAGES];

/** The texts by language code. A listed language without a catalogue has no entry. */
export const localeResources: Record<string, { translation: Catalogue }> = Object.fromEntries(
  LOCALE_LIST.flatMap(({ locale }) => {
    const catalogue = Object.values(AVAILABLE_LANGUAGES).find(
      ({ currentLocale }) => currentLocale === locale,
    );
    return catalogue ? [[locale, { translation: catalogue }]] : [];
  }),
);
