/*
 * Styles a text field of several lines as a bordered frame and the input inside it. The frame
 * holds the states, the ring and the font size, and hands the last to the input through `_input`.
 */
import { styleRecord } from '../record';
import { fieldRing, noOutline } from './shared';

/**
 * The variant is laid after the record's own entries, so what `fieldRing` sets wins over the
 * borders below. `:disabled` names the resting border again under `:hover`, because a disabled
 * field would otherwise still react to the pointer; dark mode needs the same one level deeper.
 */
export const Textarea = styleRecord({
  w: '100%',
  borderWidth: 1,
  borderColor: '$backgroundLight300',
  borderRadius: '$sm',
  h: 100,
  _input: { p: '$3', ...noOutline },
  variants: {
    size: {
      xl: { _input: { fontSize: '$xl' } },
      lg: { _input: { fontSize: '$lg' } },
      md: { _input: { fontSize: '$md' } },
      sm: { _input: { fontSize: '$sm' } },
    },
    variant: {
      default: {
        ':focus': fieldRing('$primary700'),
        // Under the pointer the focus shows even while the text is invalid.
        ':invalid': { ...fieldRing('$error700'), ':hover': { ':focus': fieldRing('$primary700') } },
        _dark: {
          ':focus': fieldRing('$primary400'),
          ':invalid': { ...fieldRing('$error400'), ':hover': { ':focus': fieldRing('$primary400') } },
        },
      },
    },
  },
  defaultProps: { variant: 'default', size: 'md' },
  ':hover': { borderColor: '$borderLight400' },
  ':focus': { borderColor: '$primary700', ':hover': { borderColor: '$primary700' } },
  ':disabled': { opacity: 0.4, ':hover': { borderColor: '$backgroundLight300' } },
  _dark: {
    borderColor: '$borderDark700',
    ':hover': { borderColor: '$borderDark600' },
    ':focus': { borderColor: '$primary400', ':hover': { borderColor: '$primary400' } },
    ':disabled': { ':hover': { borderColor: '$borderDark700' } },
  },
});

/**
 * As the `_input` part of Textarea it gets padding $3 in place of its own $2, since the enclosing
 * look is laid later. Android centres a multiline text vertically unless it is aligned to the top.
 */
export const TextareaInput = styleRecord({
  p: '$2',
  color: '$textLight900',
  textAlignVertical: 'top',
  flex: 1,
  props: { multiline: true, placeholderTextColor: '$textLight500' },
  _web: { cursor: 'text', ':disabled': { cursor: 'not-allowed' } },
  _dark: { color: '$textDark50', props: { placeholderTextColor: '$textDark400' } },
});
