export { setCatalogueLanguage, translate, type TextKey, dayCount } from './catalogue';
export { currentLanguage, Language, type LanguageCode } from './Language';
export { messages } from './messages';
/** @public */
export { useCurrentLanguage, useFormatMessage, useIsRTL } from './hooks';
export { useLanguage } from './hooks';
