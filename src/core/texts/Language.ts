import { isRTL } from '@sellvane/platform/mirror';

/** The two languages of the app. */
export const Language = { AR: 'ar', EN: 'en' } as const;

export type LanguageCode = (typeof Language)[keyof typeof Language];

/** The language of this run, which follows its layout direction. */
export const currentLanguage: LanguageCode = isRTL ? Language.AR : Language.EN;
