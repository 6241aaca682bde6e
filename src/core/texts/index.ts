export { setCatalogueLanguage, translate, type FormatMessage, type TextKey, dayWord } from './catalogue';
export { currentLanguage, Language, type LanguageCode } from './Language';
export { messages } from './messages';
export { useCurrentLanguage, useFormatMessage, useIsRTL, useLanguage } from './hooks';
