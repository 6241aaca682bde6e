/*
 * Styles a progress bar as a full-width track with a filled part inside.
 */
import { styleRecord } from '../record';

/**
 * Each size sets the same height on track and fill, $3 for `md`; a change to one alone would leave
 * them uneven.
 */
export const Progress = styleRecord({
  bg: '$backgroundLight300',
  borderRadius: '$full',
  w: '100%',
  variants: {
    size: {
      xs: { h: '$1', _filledTrack: { h: '$1' } },
      sm: { h: '$2', _filledTrack: { h: '$2' } },
      md: { h: '$3', _filledTrack: { h: '$3' } },
      lg: { h: '$4', _filledTrack: { h: '$4' } },
      xl: { h: '$5', _filledTrack: { h: '$5' } },
      '2xl': { h: '$6', _filledTrack: { h: '$6' } },
    },
  },
  defaultProps: { size: 'md' },
  _dark: { bg: '$backgroundDark700' },
});

export const ProgressFilledTrack = styleRecord({
  bg: '$primary500',
  borderRadius: '$full',
  _dark: { bg: '$primary400' },
});
