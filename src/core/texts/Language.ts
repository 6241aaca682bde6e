import { isRTL } from '#/core/mirror';

/** The two languages of the app. */
export const Language = { AR: 'ar', EN: 'en' } as const;

export type LanguageCode = (typeof Language)[keyof typeof Language];

/** The language of this run. Modules below the texts import it from this file, the others from the folder. */
export const currentLanguage: LanguageCode = isRTL ? Language.AR : Language.EN;
