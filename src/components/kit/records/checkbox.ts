/*
 * Styles a check box in parts: the pressable row, the box, the tick and the text. The row's size
 * reaches the other parts through its nested part styles, while each part lists its own colours
 * for checked, hovered, invalid and disabled states.
 */
import { styleRecord } from '../record';
import { choiceLabel, choiceRow } from './shared';

/**
 * The border widths end up under `_indicator` beside the side length, so a large box is $6 wide
 * with a border of 3 and a small one $4 with 2.
 */
export const Checkbox = styleRecord(
  choiceRow({ lg: { borderWidth: 3 }, md: { borderWidth: 2 }, sm: { borderWidth: 2 } }),
);

export const CheckboxGroup = styleRecord({});

/**
 * Hover has a border and fill of its own, so it must list the other states again: a checked box
 * goes from $primary600 to $primary700 under the pointer, but back to $primary600 when it is also
 * disabled.
 */
export const CheckboxIndicator = styleRecord({
  justifyContent: 'center',
  alignItems: 'center',
  borderColor: '$borderLight400',
  bg: '$transparent',
  borderRadius: 4,
  ':checked': { borderColor: '$primary600', bg: '$primary600' },
  ':hover': {
    borderColor: '$borderLight500',
    bg: 'transparent',
    ':invalid': { borderColor: '$error700' },
    ':checked': {
      borderColor: '$primary700',
      bg: '$primary700',
      ':disabled': {
        borderColor: '$primary600',
        bg: '$primary600',
        opacity: 0.4,
        ':invalid': { borderColor: '$error700' },
      },
    },
    ':disabled': { borderColor: '$borderLight400', ':invalid': { borderColor: '$error700' } },
  },
  ':active': { ':checked': { borderColor: '$primary800', bg: '$primary800' } },
  ':invalid': { borderColor: '$error700' },
  ':disabled': { opacity: 0.4 },
  _web: { ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    borderColor: '$borderDark500',
    bg: '$transparent',
    ':checked': { borderColor: '$primary500', bg: '$primary500' },
    ':hover': {
      borderColor: '$borderDark400',
      bg: 'transparent',
      ':invalid': { borderColor: '$error400' },
      ':checked': {
        borderColor: '$primary400',
        bg: '$primary400',
        ':disabled': {
          borderColor: '$primary500',
          bg: '$primary500',
          opacity: 0.4,
          ':invalid': { borderColor: '$error400' },
        },
      },
      ':disabled': { borderColor: '$borderDark500', ':invalid': { borderColor: '$error400' } },
    },
    ':active': { ':checked': { borderColor: '$primary300', bg: '$primary300' } },
    ':invalid': { borderColor: '$error400' },
    ':disabled': { opacity: 0.4 },
    _web: { ':focusVisible': { outlineColor: '$primary300' } },
  },
});

export const CheckboxIcon = styleRecord({
  ':checked': { color: '$backgroundLight0' },
  ':disabled': { opacity: 0.4 },
  _dark: { ':checked': { color: '$backgroundDark0' } },
});

/**
 * This object fills the hover and disabled states of the dark scheme, for which the shared label
 * has no values.
 */
export const CheckboxLabel = styleRecord(
  choiceLabel({
    ':hover': { color: '$textDark100', ':disabled': { ':checked': { color: '$textDark100' } } },
    ':disabled': { color: '$textDark100' },
  }),
);
