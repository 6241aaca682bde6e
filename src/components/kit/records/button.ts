/*
 * Styles a button, its label, icon and spinner, and the group and spacers that set buttons apart.
 * Colours come from one builder called once per colour scale, and small shared fragments then
 * recolour or clear that result for the link, outline and solid forms. Fragments are joined by
 * object spread, which replaces a whole key and does not merge below it, so their order and their
 * top-level keys matter.
 */
import { type StyleEntries, styleRecord } from '../record';
import { gaps } from './shared';

/**
 * These names are spliced into colour tokens, so they are scale names and not the action names
 * callers use: `positive` takes `success` and `negative` takes `error`.
 */
type Scale = 'primary' | 'secondary' | 'success' | 'error';

/**
 * Builds the full set of states for one scale: `error` gives a fill of $error500, $error600 under
 * the pointer and $error700 while pressed, and in the dark $error400, $error500 and $error600.
 * `darkFocus` is spread last into `_dark`, so a key it shares with that block would replace it
 * whole; left out, it adds nothing.
 */
function actionLook(scale: Scale, darkFocus?: StyleEntries): StyleEntries {
  return {
    bg: `$${scale}500`,
    borderColor: `$${scale}300`,
    _text: { color: `$${scale}600` },
    _icon: { color: `$${scale}600` },
    _spinner: { props: { color: `$${scale}600` } },
    ':hover': { bg: `$${scale}600`, borderColor: `$${scale}400` },
    ':active': {
      bg: `$${scale}700`,
      borderColor: `$${scale}700`,
      _text: { color: `$${scale}700` },
      _icon: { color: `$${scale}700` },
      _spinner: { props: { color: `$${scale}700` } },
    },
    _dark: {
      bg: `$${scale}400`,
      borderColor: `$${scale}700`,
      _text: { color: `$${scale}300` },
      _icon: { color: `$${scale}300` },
      _spinner: { props: { color: `$${scale}300` } },
      ':hover': { bg: `$${scale}500`, borderColor: `$${scale}400` },
      ':active': {
        bg: `$${scale}600`,
        borderColor: `$${scale}300`,
        _text: { color: `$${scale}200` },
        _icon: { color: `$${scale}200` },
        _spinner: { props: { color: `$${scale}200` } },
      },
      ...darkFocus,
    },
  };
}

/**
 * Handed over only as `darkFocus`, so this shadow belongs to the dark scheme. The secondary action
 * goes without it.
 */
const ring: StyleEntries = { _web: { ':focusVisible': { boxShadow: '0 0 0 2px $info400' } } };

/**
 * The builder colours labels from the scale itself, such as $primary600 on a $primary500 fill.
 * These light and dark text colours take their place on a solid button.
 */
const onColor: StyleEntries = {
  _text: { color: '$textLight0' },
  _icon: { color: '$textLight0' },
  _spinner: { props: { color: '$textLight0' } },
  _dark: {
    _text: { color: '$textDark0' },
    _icon: { color: '$textDark0' },
    _spinner: { props: { color: '$textDark0' } },
  },
};

/**
 * It names no border colour, so an outline button keeps the one of its action. The pressed state
 * is listed too, because the action would fill it with its 700 step.
 */
const clear: StyleEntries = {
  bg: 'transparent',
  ':hover': { bg: '$backgroundLight50' },
  ':active': { bg: 'transparent' },
  _dark: { bg: 'transparent', ':hover': { bg: '$backgroundDark900' }, ':active': { bg: 'transparent' } },
};

/**
 * Counters the resting values only: for a medium primary button, $5 of side padding and the
 * $primary500 fill.
 */
const bare: StyleEntries = { px: '$0', bg: 'transparent' };

/**
 * Without any choice a button is medium, solid and primary. The compound list comes to twelve
 * entries, four actions times three variants; `default` is absent from it because that action is
 * already `clear`. An action added to the axis needs its name in that list as well.
 */
export const Button = styleRecord({
  borderRadius: '$sm',
  backgroundColor: '$primary500',
  flexDirection: 'row',
  justifyContent: 'center',
  alignItems: 'center',
  py: '$1',
  props: { size: 'md', variant: 'solid', action: 'primary' },
  _text: { color: '$textLight0', fontWeight: '$semibold' },
  _icon: { color: '$textLight0' },
  _spinner: { props: { color: '$backgroundLight0' } },
  variants: {
    action: {
      primary: actionLook('primary', ring),
      secondary: actionLook('secondary'),
      positive: actionLook('success', ring),
      negative: actionLook('error', ring),
      default: clear,
    },
    variant: {
      link: {
        px: '$0',
        ':hover': { _text: { textDecorationLine: 'underline' } },
        ':active': { _text: { textDecorationLine: 'underline' } },
      },
      outline: { borderWidth: '$1', ...clear },
      solid: onColor,
    },
    size: {
      xs: { px: '$3.5', minH: '$8', _icon: { props: { size: '2xs' } }, _text: { props: { size: 'xs' } } },
      sm: { px: '$4', minH: '$9', _icon: { props: { size: 'sm' } }, _text: { props: { size: 'sm' } } },
      md: { px: '$5', minH: '$10', _icon: { props: { size: 'md' } }, _text: { props: { size: 'md' } } },
      lg: { px: '$6', minH: '$11', _icon: { props: { size: 'md' } }, _text: { props: { size: 'lg' } } },
      xl: { px: '$7', minH: '$12', _icon: { props: { size: 'lg' } }, _text: { props: { size: 'xl' } } },
    },
  },
  // Size and action would else give a link its padding and its fill.
  compoundVariants: (['primary', 'secondary', 'positive', 'negative'] as const).flatMap(action => [
    { action, variant: 'link' as const, value: bare },
    { action, variant: 'outline' as const, value: clear },
    { action, variant: 'solid' as const, value: onColor },
  ]),
  ':disabled': { opacity: 0.4 },
  _web: { ':focusVisible': { outlineWidth: '$0.5', outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    _text: { color: '$textDark0' },
    _icon: { color: '$textDark0' },
    _spinner: { props: { color: '$backgroundDark0' } },
    _web: { ':focusVisible': { outlineColor: '$primary300' } },
  },
});

export const ButtonText = styleRecord({
  color: '$textLight0',
  // A long or a large one takes several lines.
  flexShrink: 1,
  textAlign: 'center',
  _web: { userSelect: 'none' },
});

export const ButtonIcon = styleRecord({ props: { size: 'md' } });

export const ButtonSpinner = styleRecord({});

/**
 * The size is not a style of the group but is passed to its buttons through `_button`.
 * `isAttached` and `space` both set `gap`, and the default space `sm` means $2.
 */
export const ButtonGroup = styleRecord({
  variants: {
    size: {
      xs: { _button: { props: { size: 'xs' } } },
      sm: { _button: { props: { size: 'sm' } } },
      md: { _button: { props: { size: 'md' } } },
      lg: { _button: { props: { size: 'lg' } } },
      xl: { _button: { props: { size: 'xl' } } },
    },
    space: gaps,
    isAttached: { true: { gap: 0 } },
  },
  defaultProps: { size: 'md', space: 'sm' },
});

/**
 * Its steps are narrower than the group's gaps of the same name: `md` is $2 here but $3 there.
 * There is no default, so an unnamed space gives no width.
 */
export const ButtonGroupHSpacer = styleRecord({
  variants: {
    space: { xs: { w: '$1' }, sm: { w: '$1.5' }, md: { w: '$2' }, lg: { w: '$3' }, xl: { w: '$4' } },
  },
});

export const ButtonGroupVSpacer = styleRecord({
  variants: {
    space: { xs: { h: '$1' }, sm: { h: '$1.5' }, md: { h: '$2' }, lg: { h: '$3' }, xl: { h: '$4' } },
  },
});
