/** Writes the first letter of each word as a capital. The style "capitalize" would make "Bmw" and "1St" on phones. */
export const capitalizeStringFormat = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
