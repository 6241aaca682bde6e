/*
 * Styles a menu, its items and the layer behind it that covers the container.
 */
import { styleRecord } from '../record';
import { fullCover } from './shared';

/**
 * Opacity has a timing of its own, 200 ms, in place of the spring; it is also the only property
 * this record animates.
 */
export const Menu = styleRecord({
  minWidth: 200,
  py: '$2',
  rounded: '$sm',
  bg: '$backgroundLight0',
  defaultProps: { softShadow: '3' },
  ':initial': { opacity: 0 },
  ':animate': { opacity: 1 },
  ':exit': { opacity: 0 },
  ':transition': {
    type: 'spring',
    damping: 18,
    stiffness: 250,
    opacity: { type: 'timing', duration: 200 },
  },
  _dark: { bg: '$backgroundDark900' },
});

export const MenuBackdrop = styleRecord({ ...fullCover, _web: { cursor: 'default' } });

/**
 * Plain focus shows as a fill without an outline, and the outline comes back for keyboard focus. A
 * disabled item that has focus returns to transparent, so it does not look selectable.
 */
export const MenuItem = styleRecord({
  p: '$3',
  flexDirection: 'row',
  alignItems: 'center',
  ':hover': { bg: '$backgroundLight100' },
  ':focus': { bg: '$backgroundLight100', outlineWidth: '$0', outlineStyle: 'none' },
  ':active': { bg: '$backgroundLight200' },
  ':disabled': { opacity: 0.4, ':focus': { bg: 'transparent' }, _web: { cursor: 'not-allowed' } },
  ':focusVisible': { outlineWidth: '$0.5', outlineColor: '$primary700', outlineStyle: 'solid' },
  _web: { cursor: 'pointer' },
  _dark: {
    ':hover': { bg: '$backgroundDark800' },
    ':focus': { bg: '$backgroundDark800' },
    ':active': { bg: '$backgroundDark700' },
    ':disabled': { ':focus': { bg: 'transparent' } },
    ':focusVisible': { outlineColor: '$primary300' },
  },
});

export const MenuLabel = styleRecord({});
