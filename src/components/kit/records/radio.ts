/*
 * Styles a radio button as a row with a ring, a dot and a label. The ring shows its state by
 * border colour alone, and the dot has a colour only when checked.
 */
import { styleRecord } from '../record';
import { choiceLabel, choiceRow } from './shared';

/**
 * Sizes vary the padding inside the ring, 2, 1.5 or 1, since its border stays at 2.
 */
export const Radio = styleRecord(choiceRow({ lg: { p: 2 }, md: { p: 1.5 }, sm: { p: 1 } }));

export const RadioGroup = styleRecord({});

/**
 * Hover repeats the checked, invalid and disabled states because it sets a border colour of its
 * own: a checked ring turns from $primary600 to $primary700 under the pointer.
 */
export const RadioIndicator = styleRecord({
  justifyContent: 'center',
  alignItems: 'center',
  bg: 'transparent',
  borderColor: '$borderLight400',
  borderWidth: 2,
  borderRadius: 999,
  ':checked': { borderColor: '$primary600' },
  ':hover': {
    borderColor: '$borderLight500',
    ':checked': { borderColor: '$primary700' },
    ':invalid': { borderColor: '$error700' },
    ':disabled': { borderColor: '$borderLight400', ':invalid': { borderColor: '$error400' } },
  },
  ':active': { borderColor: '$primary800' },
  ':invalid': { borderColor: '$error700' },
  ':disabled': {
    opacity: 0.4,
    ':checked': { borderColor: '$borderLight400' },
    ':invalid': { borderColor: '$error400' },
  },
  _web: { ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    borderColor: '$borderDark500',
    ':hover': {
      borderColor: '$borderDark400',
      ':checked': { borderColor: '$primary400' },
      ':invalid': { borderColor: '$error400' },
      ':disabled': {
        borderColor: '$borderDark500',
        ':checked': { borderColor: '$primary500' },
        ':invalid': { borderColor: '$error400' },
      },
    },
    ':checked': { borderColor: '$primary500' },
    ':active': { borderColor: '$primary300' },
    ':invalid': { borderColor: '$error400' },
    _web: { ':focusVisible': { outlineColor: '$primary400' } },
  },
});

/**
 * Hover darkens the dot by one step, and a disabled one returns to its resting $primary600, so it
 * does not seem to react.
 */
export const RadioIcon = styleRecord({
  borderRadius: '$full',
  ':checked': {
    color: '$primary600',
    ':hover': { color: '$primary700', ':disabled': { color: '$primary600' } },
  },
  _dark: {
    ':checked': {
      color: '$primary500',
      ':hover': { color: '$primary400', ':disabled': { color: '$primary500' } },
    },
  },
});

/**
 * In the dark, a hovered label brightens to $textDark100. A disabled one falls back to the resting
 * $textDark400 unless it is checked.
 */
export const RadioLabel = styleRecord(
  choiceLabel({
    ':hover': {
      color: '$textDark100',
      ':disabled': { color: '$textDark400', ':checked': { color: '$textDark100' } },
    },
  }),
);
