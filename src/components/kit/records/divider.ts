/*
 * Draws a thin line, lying across the full width unless `orientation` makes it vertical.
 */
import { styleRecord } from '../record';

export const Divider = styleRecord({
  bg: '$grey50',
  variants: {
    orientation: {
      vertical: { width: '$px', height: '$full' },
      horizontal: { height: '$px', width: '$full' },
    },
  },
  defaultProps: { orientation: 'horizontal' },
  _dark: { bg: '$backgroundLight800' },
});
