import { isWeb } from '@sellvane/platform/device';
import type { ColorToken, Motion, SpaceToken, StyleEntries, StyleRecord, TextSize } from '../record';

/** Values of the `space` axis of stacks and button groups. */
export const gaps = {
  xs: { gap: '$1' },
  sm: { gap: '$2' },
  md: { gap: '$3' },
  lg: { gap: '$4' },
  xl: { gap: '$5' },
  '2xl': { gap: '$6' },
  '3xl': { gap: '$7' },
  '4xl': { gap: '$8' },
} as const;

/** Left is the start of the layout. A text that says nothing stands where the language of the iPhone begins, not the app's. */
export const textStart = isWeb ? 'inherit' : 'left';

/** Boolean axes that text and headings have in common. */
export const textMarks = {
  isTruncated: { true: { props: { numberOfLines: 1, ellipsizeMode: 'tail' } } },
  bold: { true: { fontWeight: '$bold' } },
  underline: { true: { textDecorationLine: 'underline' } },
  strikeThrough: { true: { textDecorationLine: 'line-through' } },
  sub: { true: { fontSize: '$xs', lineHeight: '$xs' } },
  italic: { true: { fontStyle: 'italic' } },
  highlight: { true: { bg: '$yellow500' } },
} as const;

export const labelRow = {
  flexDirection: 'row',
  justifyContent: 'flex-start',
  alignItems: 'center',
} as const;

/** The row of a check box or radio button. Its sizes set all parts alike, and the box or ring as given. */
export function choiceRow(indicators: Record<'lg' | 'md' | 'sm', StyleEntries>): StyleRecord {
  const sized = (size: 'lg' | 'md' | 'sm', icon: TextSize, side: SpaceToken): StyleEntries => ({
    _text: { props: { size } },
    _icon: { props: { size: icon } },
    _indicator: { h: side, w: side, ...indicators[size] },
  });
  return {
    ...labelRow,
    variants: {
      size: { lg: sized('lg', 'md', '$6'), md: sized('md', 'sm', '$5'), sm: sized('sm', '2xs', '$4') },
    },
    defaultProps: { size: 'md' },
    _web: { cursor: 'pointer', ':disabled': { cursor: 'not-allowed' } },
  };
}

/** The text beside a check box or radio button. A dark one tells by `disabled` what it looks like while it takes no press. */
export const choiceLabel = (disabled: Pick<StyleEntries, ':hover' | ':disabled'>): StyleRecord => ({
  color: '$textLight600',
  ':checked': { color: '$textLight900' },
  ':hover': {
    color: '$textLight900',
    ':disabled': { color: '$textLight600', ':checked': { color: '$textLight900' } },
  },
  ':active': { color: '$textLight900' },
  ':disabled': { opacity: 0.4 },
  _web: { userSelect: 'none' },
  _dark: {
    color: '$textDark400',
    ':checked': { color: '$textDark100' },
    ':active': { color: '$textDark100' },
    ...disabled,
  },
});

export const fullCover = { position: 'absolute', left: 0, top: 0, right: 0, bottom: 0 } as const;

export const springWithFade: Motion = {
  type: 'spring',
  damping: 18,
  stiffness: 250,
  opacity: { type: 'timing', duration: 250 },
};

/** The layer of dialogs and popovers, which centres its content and gives it a share of the width. */
export const sizedLayer: StyleRecord = {
  width: '$full',
  height: '$full',
  justifyContent: 'center',
  alignItems: 'center',
  variants: {
    size: {
      xs: { _content: { width: '60%', maxWidth: 360 } },
      sm: { _content: { width: '70%', maxWidth: 420 } },
      md: { _content: { width: '80%', maxWidth: 510 } },
      lg: { _content: { width: '90%', maxWidth: 640 } },
      full: { _content: { width: '100%' } },
    },
  },
  defaultProps: { size: 'md' },
  _web: { pointerEvents: 'box-none' },
};

const glyph = (color: ColorToken) => ({ _icon: { color }, _text: { color } });

export const closeButton: StyleRecord = {
  zIndex: 1,
  p: '$2',
  rounded: '$sm',
  ...glyph('$backgroundLight400'),
  ':hover': glyph('$backgroundLight700'),
  ':active': glyph('$backgroundLight900'),
  ':focusVisible': { bg: '$backgroundLight100', ...glyph('$backgroundLight900') },
  _web: { outlineWidth: 0, cursor: 'pointer' },
  _dark: {
    ...glyph('$backgroundDark400'),
    ':hover': glyph('$backgroundDark200'),
    ':active': glyph('$backgroundDark100'),
    ':focusVisible': { bg: '$backgroundDark700', ...glyph('$backgroundLight100') },
  },
};

export type Status = 'Error' | 'Warning' | 'Success' | 'Info' | 'Muted';
export type StatusScale = 'error' | 'warning' | 'success' | 'info' | 'secondary';

/** The tinted surface of a message and the border that its outline and accent forms show. */
export function statusSurface(
  status: Status,
  scale: StatusScale,
  parts: StyleEntries,
  darkParts = parts,
): StyleEntries {
  return {
    bg: `$backgroundLight${status}`,
    borderColor: `$${scale}300`,
    ...parts,
    _dark: { bg: `$backgroundDark${status}`, borderColor: `$${scale}700`, ...darkParts },
  };
}

const message = (status: Status, scale: StatusScale) =>
  statusSurface(status, scale, { _icon: { color: `$${scale}500` } });

/** Values of the `action` axis that alerts and toasts have in common. */
export const messageActions = {
  error: message('Error', 'error'),
  warning: message('Warning', 'warning'),
  success: message('Success', 'success'),
  info: message('Info', 'info'),
};

/** Values of the `variant` axis of alerts and toasts. */
export const messageVariants = {
  solid: {},
  outline: { borderWidth: '$1', bg: '$white', _dark: { bg: '$black' } },
  accent: { borderLeftWidth: '$4' },
} as const;

type FieldColor = '$primary400' | '$primary600' | '$primary700' | '$error400' | '$error700';

/** The border of a field in focus or with an error; browsers thicken it by a ring. */
export function fieldRing(color: FieldColor): StyleEntries {
  return { borderColor: color, _web: { boxShadow: `inset 0 0 0 1px ${color}` } };
}

/** The browser's ring of a field that has only a line below it. */
export function fieldLine(color: FieldColor): StyleEntries {
  return { _web: { boxShadow: `inset 0 -1px 0 0 ${color}` } };
}

/** Another part shows the focus in place of the browser's own ring. */
export const noOutline = { _web: { outlineWidth: 0 } } as const;
