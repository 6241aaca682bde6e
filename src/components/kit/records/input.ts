/*
 * Styles a text field as a frame with a text input, icons and slots inside. The frame owns the
 * border and the focus and error marks, so its variants remove the inner input's outline. Its size
 * travels down to the input and the icons as props.
 */
import { type StyleEntries, styleRecord } from '../record';
import { fieldLine, fieldRing, noOutline } from './shared';

/**
 * Shared by the outlined and rounded variants. It has no `_input` key, so spreading it after one
 * leaves that padding and outline setting intact.
 */
const framed: StyleEntries = {
  ':focus': fieldRing('$primary700'),
  ':invalid': fieldRing('$error700'),
  _dark: { ':focus': fieldRing('$primary400'), ':invalid': fieldRing('$error400') },
};

/**
 * Icons follow the field's size for `lg` and `xl` but are one step smaller below that: `md` takes
 * an `sm` icon. Hover is repeated inside focus and disabled because it would otherwise bring its
 * own border colour: a focused field stays $primary700 and a disabled one $backgroundLight300. The
 * underlined variant zeroes the whole border before it sets the bottom one.
 */
export const Input = styleRecord({
  borderWidth: 1,
  borderColor: '$backgroundLight300',
  borderRadius: '$sm',
  flexDirection: 'row',
  overflow: 'hidden',
  alignContent: 'center',
  _input: { px: '$3', overflow: 'hidden' },
  _icon: { color: '$textLight400' },
  variants: {
    size: {
      xl: { minH: '$12', _input: { props: { size: 'xl' } }, _icon: { props: { size: 'xl' } } },
      lg: { minH: '$11', _input: { props: { size: 'lg' } }, _icon: { props: { size: 'lg' } } },
      md: { minH: '$10', _input: { props: { size: 'md' } }, _icon: { props: { size: 'sm' } } },
      sm: { minH: '$9', _input: { props: { size: 'sm' } }, _icon: { props: { size: 'xs' } } },
    },
    variant: {
      underlined: {
        borderWidth: 0,
        borderBottomWidth: '$1',
        borderRadius: 0,
        _input: { px: '$0', ...noOutline },
        ':focus': { borderColor: '$primary700', ...fieldLine('$primary700') },
        ':invalid': {
          borderBottomWidth: 2,
          borderBottomColor: '$error700',
          ...fieldLine('$error700'),
        },
        _dark: {
          ':focus': { borderColor: '$primary400', ...fieldLine('$primary400') },
          ':invalid': { borderBottomColor: '$error400', ...fieldLine('$error400') },
        },
      },
      outline: { _input: noOutline, ...framed },
      rounded: { borderRadius: 999, _input: { px: '$4', ...noOutline }, ...framed },
    },
  },
  defaultProps: { size: 'md', variant: 'outline' },
  ':hover': { borderColor: '$borderLight400' },
  ':focus': { borderColor: '$primary700', ':hover': { borderColor: '$primary700' } },
  ':disabled': { opacity: 0.4, ':hover': { borderColor: '$backgroundLight300' } },
  _dark: {
    borderColor: '$borderDark700',
    ':hover': { borderColor: '$borderDark400' },
    ':focus': { borderColor: '$primary400', ':hover': { borderColor: '$primary400' } },
    ':disabled': { ':hover': { borderColor: '$borderDark700' } },
  },
});

/**
 * The scale is wider than the frame's, which hands down only `sm` to `xl`. The placeholder colour
 * sits in `props` because React Native takes it as a property of the input, not as a style.
 */
export const InputField = styleRecord({
  flex: 1,
  color: '$textLight900',
  props: { placeholderTextColor: '$textLight500' },
  variants: {
    size: {
      '2xs': { fontSize: '$2xs' },
      xs: { fontSize: '$xs' },
      sm: { fontSize: '$sm' },
      md: { fontSize: '$md' },
      lg: { fontSize: '$lg' },
      xl: { fontSize: '$xl' },
      '2xl': { fontSize: '$2xl' },
      '3xl': { fontSize: '$3xl' },
      '4xl': { fontSize: '$4xl' },
      '5xl': { fontSize: '$5xl' },
      '6xl': { fontSize: '$6xl' },
    },
  },
  _web: { cursor: 'text', ':disabled': { cursor: 'not-allowed' } },
  _dark: { color: '$textDark50', props: { placeholderTextColor: '$textDark400' } },
});

export const InputIcon = styleRecord({ props: { size: 'md' } });

export const InputSlot = styleRecord({
  justifyContent: 'center',
  alignItems: 'center',
  _web: { ':disabled': { cursor: 'not-allowed' } },
});
