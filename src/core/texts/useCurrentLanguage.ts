import { currentLanguage } from './Language';

export const useCurrentLanguage = () => currentLanguage;
