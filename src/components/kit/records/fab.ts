/*
 * Styles a round action button that floats over a corner or edge of its container. Size sets
 * padding, label and icon, while placement sets the position, and the two axes share no property.
 */
import { styleRecord } from '../record';

/**
 * The corner placements fix two edges. The centred ones fix only top or bottom and leave the other
 * direction to `alignSelf`, which a left or right offset would override. A disabled button keeps
 * pointer events on the web, since the `not-allowed` cursor would not show without them.
 */
export const Fab = styleRecord({
  bg: '$primary500',
  rounded: '$full',
  zIndex: 20,
  p: 16,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  position: 'absolute',
  _text: { color: '$textLight50', fontWeight: '$normal' },
  _icon: { color: '$textLight50', ':hover': { color: '$textLight0' }, ':active': { color: '$textLight0' } },
  variants: {
    size: {
      sm: { px: '$2.5', py: '$2.5', _text: { fontSize: '$sm' }, _icon: { props: { size: 'sm' } } },
      md: { px: '$3', py: '$3', _text: { fontSize: '$md' }, _icon: { props: { size: 'md' } } },
      lg: { px: '$4', py: '$4', _text: { fontSize: '$lg' }, _icon: { props: { size: 'md' } } },
    },
    placement: {
      'top right': { top: '$4', right: '$4' },
      'top left': { top: '$4', left: '$4' },
      'bottom right': { bottom: '$4', right: '$4' },
      'bottom left': { bottom: '$4', left: '$4' },
      'top center': { top: '$4', alignSelf: 'center' },
      'bottom center': { bottom: '$4', alignSelf: 'center' },
    },
  },
  defaultProps: { placement: 'bottom right', size: 'md', hardShadow: '2' },
  ':hover': { bg: '$primary600' },
  ':active': { bg: '$primary700' },
  ':disabled': { opacity: 0.4, _web: { pointerEvents: 'auto', cursor: 'not-allowed' } },
  _web: { ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    bg: '$primary400',
    _text: { color: '$textDark50' },
    _icon: { color: '$textDark0' },
    ':hover': { bg: '$primary500' },
    ':active': { bg: '$primary600' },
    _web: { ':focusVisible': { outlineColor: '$primary300' } },
  },
});

export const FabIcon = styleRecord({ props: { size: 'md' } });

export const FabLabel = styleRecord({ color: '$textLight50' });
