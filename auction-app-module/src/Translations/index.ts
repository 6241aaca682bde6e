export { AR, EN, LOCALE_LIST, type AuctionLanguage } from './languages';
export { AVAILABLE_LANGUAGES, localeResources } from './localeResources';
export { locale, setUserLanguagePreferences, setUserSelectedLanguage } from './localeState';
export { TranslationManager } from './TranslationManager';
