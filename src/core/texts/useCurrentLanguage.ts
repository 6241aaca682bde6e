import { isRTL } from '#/core/mirror';
import { Language } from './Language';

export const currentLanguage = isRTL ? Language.AR : Language.EN;

export const useCurrentLanguage = () => currentLanguage;
