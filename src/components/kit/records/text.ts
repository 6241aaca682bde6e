/*
 * Sets the base look of text; a record laid after it, as ButtonText is in the tests, wins where
 * both set a property.
 */
import { styleRecord } from '../record';
import { textMarks, textStart } from './shared';

/**
 * No size is selected by default: the $sm font size in `defaultProps` is the lowest layer and
 * brings no line height, while `size: 'lg'` lays $lg with line height $xl over it. Marks are
 * spread first, so a size wins over them.
 */
export const Text = styleRecord({
  color: '$textLight900',
  fontWeight: '$normal',
  fontFamily: '$body',
  fontStyle: 'normal',
  letterSpacing: '$md',
  variants: {
    ...textMarks,
    size: {
      '2xs': { fontSize: '$2xs', lineHeight: '$2xs' },
      xs: { fontSize: '$xs', lineHeight: '$sm' },
      sm: { fontSize: '$sm', lineHeight: '$sm' },
      md: { fontSize: '$md', lineHeight: '$md' },
      lg: { fontSize: '$lg', lineHeight: '$xl' },
      xl: { fontSize: '$xl', lineHeight: '$xl' },
      '2xl': { fontSize: '$2xl', lineHeight: '$2xl' },
      '3xl': { fontSize: '$3xl', lineHeight: '$3xl' },
      '4xl': { fontSize: '$4xl', lineHeight: '$4xl' },
      '5xl': { fontSize: '$5xl', lineHeight: '$6xl' },
      '6xl': { fontSize: '$6xl', lineHeight: '$7xl' },
    },
  },
  defaultProps: { fontSize: '$sm', fontFamily: '$body', textAlign: textStart },
  _dark: { color: '$textDark200' },
});
