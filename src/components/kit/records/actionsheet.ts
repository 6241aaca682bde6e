/*
 * Describes a sheet of choices: a full-size layer, its backdrop and content, and the rows, texts
 * and lists within. The backdrop is derived from the modal's. On the web the three layers depend
 * on each other for pointer events, so their `_web` entries have to be changed together.
 */
import { styleRecord } from '../record';
import { ModalBackdrop } from './modal';

/**
 * The layer covers everything, so on the web it lets the pointer through; backdrop and content
 * turn it back on for themselves.
 */
export const Actionsheet = styleRecord({
  width: '$full',
  height: '$full',
  _web: { pointerEvents: 'none' },
});

/**
 * Spreading is shallow: without the inner spread, the new `_web` would discard all that the
 * modal's backdrop sets there.
 */
export const ActionsheetBackdrop = styleRecord({
  ...ModalBackdrop,
  _web: { ...ModalBackdrop._web, pointerEvents: 'auto' },
});

/**
 * The section header background repeats the sheet's own colour in both modes; change them as
 * pairs, or headers will stand out as bands.
 */
export const ActionsheetContent = styleRecord({
  alignItems: 'center',
  borderTopLeftRadius: '$3xl',
  borderTopRightRadius: '$3xl',
  h: '$full',
  p: '$2',
  bg: '$backgroundLight0',
  defaultProps: { hardShadow: '5' },
  _sectionHeaderBackground: { bg: '$backgroundLight0' },
  _web: { userSelect: 'none', pointerEvents: 'auto' },
  _dark: { bg: '$backgroundDark900', _sectionHeaderBackground: { bg: '$backgroundDark900' } },
});

export const ActionsheetDragIndicator = styleRecord({
  height: '$1',
  width: '$16',
  bg: '$backgroundLight400',
  rounded: '$full',
  _dark: { bg: '$backgroundDark500' },
});

export const ActionsheetIndicatorWrapper = styleRecord({ py: '$1', w: '$full', alignItems: 'center' });

/**
 * The upper states are not limited to light mode, so a state added there needs a dark counterpart
 * too.
 */
export const ActionsheetItem = styleRecord({
  p: '$3',
  flexDirection: 'row',
  alignItems: 'center',
  rounded: '$sm',
  w: '$full',
  ':hover': { bg: '$backgroundLight50' },
  ':focus': { bg: '$backgroundLight100' },
  ':active': { bg: '$backgroundLight100' },
  // It keeps the pointer, so that the cursor can say why nothing happens.
  ':disabled': { opacity: 0.4, _web: { pointerEvents: 'auto', cursor: 'not-allowed' } },
  _web: { ':focusVisible': { bg: '$backgroundLight100' } },
  _dark: {
    ':hover': { bg: '$backgroundDark800' },
    ':focus': { bg: '$backgroundDark700' },
    ':active': { bg: '$backgroundDark700' },
    _web: { ':focusVisible': { bg: '$backgroundDark700' } },
  },
});

export const ActionsheetItemText = styleRecord({
  mx: '$2',
  color: '$textLight800',
  props: { size: 'md' },
  _dark: { color: '$textDark100' },
});

export const ActionsheetIcon = styleRecord({
  color: '$backgroundLight500',
  props: { size: 'sm' },
  _dark: { color: '$backgroundDark400' },
});

export const ActionsheetSectionHeaderText = styleRecord({
  color: '$textLight500',
  textTransform: 'uppercase',
  p: '$3',
  props: { size: 'xs' },
  _dark: { color: '$textDark400' },
});

/**
 * One object under four names: a change here reaches all four, and a list that should differ needs
 * a record of its own.
 */
const list = styleRecord({ w: '$full', h: 'auto' });
export const ActionsheetFlatList = list;
export const ActionsheetScrollView = list;
export const ActionsheetSectionList = list;
export const ActionsheetVirtualizedList = list;
