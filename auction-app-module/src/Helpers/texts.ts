export const strNotEmpty = (value: string | undefined): value is string => Boolean(value?.length);

export const capitalizeFirstChar = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

/** @public */
export const getTitleEllipsizeMode = (title = '') => (title.length > 13 ? ('tail' as const) : undefined);

/** @public */
export const returnCarRating = (rating?: number | string) => rating || '';

/** Tells things on this device apart; it is no secret. */
export const getUUID = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, place =>
    Math.floor(place === 'x' ? Math.random() * 16 : 8 + Math.random() * 4).toString(16),
  );

/** The title of a list. Without a number, the list could not be loaded. */
export const withCount = (title: string, count: number | undefined) =>
  count === undefined ? title : `${title} (${count})`;
