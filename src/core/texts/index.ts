export { setCatalogueLanguage, translate, type FormatMessage, type TextKey } from './catalogue';
export { dayWord } from './dayWord';
export { currentLanguage, Language, type LanguageCode } from './Language';
export { messages } from './messages';
export { useCurrentLanguage } from './useCurrentLanguage';
export { useFormatMessage } from './useFormatMessage';
export { useIsRTL } from './useIsRTL';
export { useLanguage } from './useLanguage';
