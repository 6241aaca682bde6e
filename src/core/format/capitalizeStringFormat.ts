/** Writes the first letter of each word as a capital and leaves the rest alone. */
export const capitalizeStringFormat = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
