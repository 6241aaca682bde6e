/** Raises the first letter of each word and leaves the others. The style "capitalize" makes "Bmw" of "BMW" on iPhones. */
export const capitalizeWords = (text = '') => text.replace(/(^|\s)\S/g, start => start.toUpperCase());
