import { type AuctionLanguage, LOCALE_LIST } from '../Translations/languages';
import { localeResources } from '../Translations/localeResources';

const ENGLISH: AuctionLanguage = { direction: 'ltr', id: 'en', locale: 'en', name: 'English' };
const ARABIC: AuctionLanguage = { direction: 'rtl', id: 'ar', locale: 'ar', name: 'Arabic' };

export const languageOf = (code: string) => (code === 'en' ? ENGLISH : ARABIC);

export interface TenantLanguages {
  /** Those that the module has texts for. */
  languages: AuctionLanguage[];
  defaultLanguage?: AuctionLanguage;
}

/**
 * A tenant names its languages by pairs of settings, such as "default_locale" and "default_locale_direction".
 * The second language is Arabic whatever the tenant says.
 */
export function languagesOf(configuration: Record<string, unknown>): TenantLanguages {
  const slots = new Map<string, Partial<AuctionLanguage>>();
  const add = (slot: string, part: Partial<AuctionLanguage>) =>
    slots.set(slot, { ...slots.get(slot), ...part });

  for (const [name, value] of Object.entries(configuration)) {
    if (name.includes('locale_direction')) {
      add(name.replace('_locale_direction', ''), { direction: value as AuctionLanguage['direction'] });
    } else if (name.includes('locale')) {
      const locale = String(value);
      const known = LOCALE_LIST.find(language => language.locale === locale);
      add(name.replace('_locale', ''), { id: locale, locale, name: known?.name ?? locale });
    }
  }
  const defaultLanguage = slots.get('default');
  slots.set('secondary', ARABIC);
  return {
    languages: [...slots.values()].filter(isWhole).filter(({ locale }) => locale in localeResources),
    defaultLanguage: defaultLanguage && isWhole(defaultLanguage) ? defaultLanguage : undefined,
  };
}

const isWhole = (language: Partial<AuctionLanguage>): language is AuctionLanguage => Boolean(language.locale);
