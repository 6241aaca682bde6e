/*
 * Styles a select in two halves: the trigger, which looks like a text field, and the sheet of
 * choices that rises from the bottom. Several sheet parts are the action sheet's own records under
 * another name, so a change there shows here too. The trigger's variants decide how focus and
 * errors are drawn, by a full ring or by a line below.
 */
import { type StyleEntries, styleRecord } from '../record';
import {
  ActionsheetBackdrop,
  ActionsheetDragIndicator,
  ActionsheetFlatList,
  ActionsheetIndicatorWrapper,
} from './actionsheet';
import { fieldLine, fieldRing, noOutline } from './shared';

/**
 * Under the pointer a focused field changes only its inner shadow, to $primary600, and keeps its
 * border. The error state repeats its ring for focus with hover, since the focus colour would
 * otherwise replace the error colour there.
 */
const framed: StyleEntries = {
  ':focus': {
    ...fieldRing('$primary700'),
    ':hover': { _web: { boxShadow: 'inset 0 0 0 1px $primary600' } },
  },
  ':invalid': { ...fieldRing('$error700'), ':focus': { ':hover': fieldRing('$error700') } },
  _dark: {
    ':focus': fieldRing('$primary400'),
    ':invalid': { ...fieldRing('$error400'), ':focus': { ':hover': fieldRing('$error400') } },
  },
};

/**
 * Sizes set the font size and the icon's sides directly as styles: `md` gives $md text and a $4
 * icon. In the underlined variant the line for focus and error is a shadow below, so both hover
 * cases use `fieldLine` where the framed variants use a ring. A disabled trigger repeats the
 * resting border under hover, so it does not seem to react.
 */
export const SelectTrigger = styleRecord({
  borderWidth: 1,
  borderColor: '$backgroundLight300',
  borderRadius: '$sm',
  flexDirection: 'row',
  overflow: 'hidden',
  alignItems: 'center',
  _input: { px: '$3' },
  _icon: { color: '$backgroundLight500' },
  variants: {
    size: {
      sm: { minH: '$9', _input: { fontSize: '$sm' }, _icon: { h: '$3.5', w: '$3.5' } },
      md: { minH: '$10', _input: { fontSize: '$md' }, _icon: { h: '$4', w: '$4' } },
      lg: { minH: '$11', _input: { fontSize: '$lg' }, _icon: { h: '$5', w: '$5' } },
      xl: { minH: '$12', _input: { fontSize: '$xl' }, _icon: { h: '$6', w: '$6' } },
    },
    variant: {
      underlined: {
        borderWidth: 0,
        borderBottomWidth: '$1',
        borderRadius: 0,
        _input: { px: '$0', ...noOutline },
        ':focus': {
          borderColor: '$primary700',
          ...fieldLine('$primary700'),
          ':hover': fieldLine('$primary600'),
        },
        ':invalid': {
          borderBottomWidth: 2,
          borderBottomColor: '$error700',
          ...fieldLine('$error700'),
          ':focus': { ':hover': fieldLine('$error700') },
        },
        _dark: {
          ':focus': { borderColor: '$primary400', ...fieldLine('$primary400') },
          ':invalid': {
            borderBottomColor: '$error400',
            ...fieldLine('$error400'),
            ':focus': { ':hover': fieldLine('$error400') },
          },
        },
      },
      outline: { _input: noOutline, ...framed },
      rounded: { borderRadius: 999, _input: { px: '$4', ...noOutline }, ...framed },
    },
  },
  defaultProps: { size: 'md', variant: 'outline' },
  ':hover': { borderColor: '$borderLight400' },
  ':focus': { borderColor: '$primary700' },
  ':disabled': { opacity: 0.4, ':hover': { borderColor: '$backgroundLight300' } },
  _dark: {
    borderColor: '$borderDark700',
    ':hover': { borderColor: '$borderDark400' },
    ':focus': { borderColor: '$primary400' },
    ':disabled': { ':hover': { borderColor: '$borderDark700' } },
  },
});

/**
 * It takes no pointer events itself, so a press on the text reaches the trigger around it and does
 * not put a cursor in the input.
 */
export const SelectInput = styleRecord({
  pointerEvents: 'none',
  flex: 1,
  h: '$full',
  color: '$textLight900',
  props: { placeholderTextColor: '$textLight500' },
  _web: { w: '$full' },
  _dark: { color: '$textDark50', props: { placeholderTextColor: '$textDark400' } },
});

export const SelectIcon = styleRecord({ props: { size: 'md' } });

/**
 * Fills its container and pushes the sheet to the bottom. On the web it lets the pointer through,
 * and the content below sets `auto` to receive presses again.
 */
export const SelectActionsheet = styleRecord({
  width: '$full',
  height: '$full',
  justifyContent: 'flex-end',
  alignItems: 'center',
  _web: { pointerEvents: 'none' },
});

/**
 * The same object as the action sheet's record, not a copy.
 */
export const SelectActionsheetBackdrop = ActionsheetBackdrop;

/**
 * Only the upper corners are rounded, as the sheet rests on the bottom edge, and it stops at 70%
 * of the height. Section headers repeat the sheet's background in both schemes; change the two
 * together, or the headers show as bands.
 */
export const SelectActionsheetContent = styleRecord({
  alignItems: 'center',
  borderTopLeftRadius: '$3xl',
  borderTopRightRadius: '$3xl',
  maxHeight: '70%',
  p: '$2',
  bg: '$backgroundLight0',
  pointerEvents: 'auto',
  defaultProps: { hardShadow: '5' },
  _sectionHeaderBackground: { bg: '$backgroundLight0' },
  _web: { userSelect: 'none' },
  _dark: { bg: '$backgroundDark900', _sectionHeaderBackground: { bg: '$backgroundDark900' } },
});

export const SelectActionsheetDragIndicator = ActionsheetDragIndicator;
export const SelectActionsheetIndicatorWrapper = ActionsheetIndicatorWrapper;

/**
 * In the light scheme hover, focus and keyboard focus share one fill. In the dark, keyboard focus
 * takes $backgroundDark700, the fill of a pressed item, and so stands out from hover.
 */
export const SelectActionsheetItem = styleRecord({
  p: '$3',
  flexDirection: 'row',
  alignItems: 'center',
  rounded: '$sm',
  w: '$full',
  ':hover': { bg: '$backgroundLight100' },
  ':focus': { bg: '$backgroundLight100' },
  ':active': { bg: '$backgroundLight200' },
  // It keeps the pointer, so that the cursor can say why nothing happens.
  ':disabled': { opacity: 0.4, _web: { pointerEvents: 'auto', cursor: 'not-allowed' } },
  _web: { ':focusVisible': { bg: '$backgroundLight100' } },
  _dark: {
    ':hover': { bg: '$backgroundDark800' },
    ':focus': { bg: '$backgroundDark800' },
    ':active': { bg: '$backgroundDark700' },
    _web: { ':focusVisible': { bg: '$backgroundDark700' } },
  },
});

export const SelectActionsheetItemText = styleRecord({
  mx: '$2',
  fontSize: '$md',
  fontFamily: '$body',
  fontWeight: '$normal',
  lineHeight: '$md',
  color: '$textLight700',
  _dark: { color: '$textDark200' },
});

/**
 * Has a fixed side of $4 as a style beside the `md` size in its props, so a change of size must
 * look at both.
 */
export const SelectActionsheetIcon = styleRecord({
  w: '$4',
  h: '$4',
  mr: '$2',
  color: '$backgroundLight500',
  props: { size: 'md' },
  _dark: { color: '$backgroundDark400' },
});

/** @public */
export const SelectActionsheetSectionHeaderText = styleRecord({
  color: '$textLight500',
  fontSize: '$sm',
  fontFamily: '$body',
  fontWeight: '$bold',
  lineHeight: '$xs',
  textTransform: 'uppercase',
  p: '$3',
  _dark: { color: '$textDark400' },
});

/** @public */
export const SelectActionsheetFlatList = ActionsheetFlatList;
/**
 * Scroll view, flat list, section list and virtualized list all point to one record, so they
 * cannot be styled apart without giving one its own.
 */
export const SelectActionsheetScrollView = ActionsheetFlatList;
/** @public */
export const SelectActionsheetSectionList = ActionsheetFlatList;
/** @public */
export const SelectActionsheetVirtualizedList = ActionsheetFlatList;
