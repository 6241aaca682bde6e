/**
 * The catalogue that `localeResources` finds for Arabic by its `currentLocale`.
 */
export const ar = { currentLocale: 'ar' };
