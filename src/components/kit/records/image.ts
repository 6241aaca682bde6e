/*
 * Sizes an image as a square from $6 to $64 or to its full container, `md` by default.
 */
import { styleRecord } from '../record';

export const Image = styleRecord({
  maxWidth: '$full',
  variants: {
    size: {
      '2xs': { w: '$6', h: '$6' },
      xs: { w: '$10', h: '$10' },
      sm: { w: '$16', h: '$16' },
      md: { w: '$20', h: '$20' },
      lg: { w: '$24', h: '$24' },
      xl: { w: '$32', h: '$32' },
      '2xl': { w: '$64', h: '$64' },
      full: { w: '$full', h: '$full' },
    },
  },
  defaultProps: { size: 'md' },
});
