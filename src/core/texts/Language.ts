/** The two languages of the app. */
export const Language = { AR: 'ar', EN: 'en' } as const;

export type LanguageCode = (typeof Language)[keyof typeof Language];
