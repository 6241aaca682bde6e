export { setCatalogueLanguage, translate, type TextKey, dayWord } from './catalogue';
export { currentLanguage, Language, type LanguageCode } from './Language';
export { messages } from './messages';
export { useLanguage } from './hooks';
