export { LanguageName } from './LanguageName';
export { useSwitchLanguage } from './useSwitchLanguage';
