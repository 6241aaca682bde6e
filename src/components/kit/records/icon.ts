/*
 * Sets icon colours and the scale of icon sizes.
 */
import { styleRecord } from '../record';

/**
 * Each size is given twice, as style tokens and as a plain number in `props`, such as $4.5 and 18
 * for `md`; change both together.
 */
export const BaseIcon = styleRecord({
  color: '$backgroundLight800',
  variants: {
    size: {
      '2xs': { h: '$3', w: '$3', props: { size: 12 } },
      xs: { h: '$3.5', w: '$3.5', props: { size: 14 } },
      sm: { h: '$4', w: '$4', props: { size: 16 } },
      md: { h: '$4.5', w: '$4.5', props: { size: 18 } },
      lg: { h: '$5', w: '$5', props: { size: 20 } },
      xl: { h: '$6', w: '$6', props: { size: 24 } },
    },
  },
  _dark: { color: '$backgroundDark400' },
});

export const Icon = styleRecord({
  color: '$backgroundLight800',
  props: { size: 'md', fill: 'none' },
  _dark: { color: '$backgroundDark400' },
});
