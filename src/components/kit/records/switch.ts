import { styleRecord } from '../record';

// The platform's switch takes its colours as properties, not as styles.
export const Switch = styleRecord({
  props: {
    trackColor: { false: '$backgroundLight300', true: '$blue600' },
    thumbColor: '$backgroundLight0',
    activeThumbColor: '$backgroundLight0',
    ios_backgroundColor: '$backgroundLight300',
  },
  borderRadius: '$full',
  variants: { size: { sm: { transform: [{ scale: 0.75 }] }, md: {}, lg: { transform: [{ scale: 1.25 }] } } },
  defaultProps: { size: 'md' },
  ':hover': {
    props: {
      trackColor: { false: '$backgroundLight400', true: '$primary700' },
      ios_backgroundColor: '$backgroundLight400',
    },
    ':invalid': { props: { trackColor: { false: '$backgroundLight300', true: '$primary700' } } },
  },
  ':invalid': { borderColor: '$error700', borderWidth: 2, borderRadius: 12 },
  ':disabled': {
    opacity: 0.4,
    ':hover': { props: { trackColor: { false: '$backgroundLight300', true: '$primary600' } } },
    _web: { cursor: 'not-allowed' },
  },
  _web: { ':focus': { outlineWidth: 0, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    props: {
      trackColor: { false: '$backgroundDark700', true: '$primary500' },
      thumbColor: '$backgroundDark0',
      activeThumbColor: '$backgroundDark0',
    },
    ':hover': {
      props: {
        trackColor: { false: '$backgroundDark600', true: '$primary600' },
        ios_backgroundColor: '$backgroundLight400',
      },
      ':invalid': { props: { trackColor: { false: '$backgroundDark700', true: '$primary600' } } },
    },
    ':invalid': { borderColor: '$error400' },
    ':disabled': {
      ':hover': { props: { trackColor: { false: '$backgroundDark700', true: '$primary500' } } },
    },
    _web: { ':focus': { outlineColor: '$primary600' } },
  },
});
