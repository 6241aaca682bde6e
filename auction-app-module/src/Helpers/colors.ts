/** The digits of `alpha` are read as hexadecimal: 80 is about half transparent. */
export const LightenHex = (color: string, alpha: number) => `${color}${alpha}`;

/** @public */
export function hexToRgbA(color: string, alpha: number) {
  if (!/^#([\da-f]{3}){1,2}$/i.test(color)) return undefined;
  const digits = color.length === 4 ? color.replace(/\w/g, '$&$&') : color;
  const parts = [1, 3, 5].map(start => parseInt(digits.slice(start, start + 2), 16));
  return `rgba(${parts.join(', ')}, ${alpha})`;
}

/** Background colours for the initials of a name. @public */
export const getNameCircleColors = () => [
  '#A2CDF8',
  '#FF8181',
  '#29AA6D',
  '#7496F2',
  '#F29B74',
  '#A074F2',
  '#F2D074',
  '#E56964',
  '#D288F7',
];
