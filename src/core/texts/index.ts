export { setCatalogueLanguage, translate, type FormatMessage, type TextKey } from './catalogue';
export { Language, type LanguageCode } from './Language';
export { messages } from './messages';
export { currentLanguage, useCurrentLanguage } from './useCurrentLanguage';
export { useFormatMessage } from './useFormatMessage';
export { useIsRTL } from './useIsRTL';
