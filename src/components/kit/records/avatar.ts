/*
 * Describes a round avatar with its badge, initials, picture and group. The size variants scale
 * the badge and initials along with the circle.
 */
import { type SpaceToken, type StyleEntries, styleRecord, type TextSize } from '../record';

/**
 * For `md`, the circle is `$12` on both sides, its badge `$3` and its initials `md`.
 */
const sized = (side: SpaceToken, badge: SpaceToken, initials: TextSize): StyleEntries => ({
  w: side,
  h: side,
  _badge: { w: badge, h: badge },
  _image: { w: '$full', h: '$full' },
  _text: { props: { size: initials } },
});

export const Avatar = styleRecord({
  borderRadius: '$full',
  justifyContent: 'center',
  alignItems: 'center',
  position: 'relative',
  bg: '$primary600',
  variants: {
    size: {
      xs: sized('$6', '$2', '2xs'),
      sm: sized('$8', '$2', 'xs'),
      md: sized('$12', '$3', 'md'),
      lg: sized('$16', '$4', 'xl'),
      xl: sized('$24', '$6', '3xl'),
      '2xl': sized('$32', '$8', '5xl'),
    },
  },
  defaultProps: { size: 'md' },
});

/**
 * Pinned to the bottom right corner of the avatar, whose relative position makes it the reference.
 */
export const AvatarBadge = styleRecord({
  w: '$5',
  h: '$5',
  bg: '$success500',
  borderRadius: '$full',
  position: 'absolute',
  right: 0,
  bottom: 0,
  borderColor: 'white',
  borderWidth: 2,
});

export const AvatarFallbackText = styleRecord({
  color: '$textLight0',
  fontWeight: '$semibold',
  overflow: 'hidden',
  textTransform: 'uppercase',
  props: { size: 'xl' },
  _web: { cursor: 'default' },
});

/**
 * The negative margin makes neighbours overlap by 10; the reversed row puts the first avatar at
 * the far end.
 */
export const AvatarGroup = styleRecord({
  flexDirection: 'row-reverse',
  position: 'relative',
  _avatar: { ml: -10 },
});

/**
 * Out of the flow, so it covers the avatar without pushing the initials aside.
 */
export const AvatarImage = styleRecord({
  w: '$full',
  h: '$full',
  borderRadius: '$full',
  position: 'absolute',
});
