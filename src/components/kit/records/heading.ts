/*
 * Styles headings, where one size picks the font, the line height and the HTML heading level
 * together.
 */
import { styleRecord } from '../record';
import { textMarks, textStart } from './shared';

/**
 * A size chosen for its look also changes the outline of the page: `xl` is an h3, while the three
 * largest are all h1. Font tokens run one step above the size name, so `lg` uses $xl.
 */
export const Heading = styleRecord({
  color: '$textLight900',
  letterSpacing: '$sm',
  fontWeight: '$bold',
  fontFamily: '$heading',
  my: 0,
  variants: {
    ...textMarks,
    size: {
      '5xl': { props: { as: 'h1' }, fontSize: '$6xl', lineHeight: '$7xl' },
      '4xl': { props: { as: 'h1' }, fontSize: '$5xl', lineHeight: '$6xl' },
      '3xl': { props: { as: 'h1' }, fontSize: '$4xl', lineHeight: '$5xl' },
      '2xl': { props: { as: 'h2' }, fontSize: '$3xl', lineHeight: '$3xl' },
      xl: { props: { as: 'h3' }, fontSize: '$2xl', lineHeight: '$3xl' },
      lg: { props: { as: 'h4' }, fontSize: '$xl', lineHeight: '$2xl' },
      md: { props: { as: 'h5' }, fontSize: '$lg', lineHeight: '$lg' },
      sm: { props: { as: 'h6' }, fontSize: '$md', lineHeight: '$lg' },
      xs: { props: { as: 'h6' }, fontSize: '$sm', lineHeight: '$xs' },
    },
  },
  defaultProps: { size: 'lg', textAlign: textStart },
  _dark: { color: '$textDark50' },
});
