/*
 * Describes a badge whose action picks the colours, while its size picks only the icon and text
 * sizes.
 */
import { type StyleEntries, styleRecord, type TextSize } from '../record';
import { type Status, type StatusScale, statusSurface } from './shared';

/**
 * For `error`, the first set of entries uses `$error600` and the second `$error400`. Status and
 * scale are separate because `Muted` goes with `secondary`.
 */
const look = (status: Status, scale: StatusScale): StyleEntries =>
  statusSurface(
    status,
    scale,
    { _icon: { color: `$${scale}600` }, _text: { color: `$${scale}600` } },
    { _icon: { color: `$${scale}400` }, _text: { color: `$${scale}400` } },
  );

/**
 * The text is set smaller than the badge's size name suggests: `md` gives `xs`. Padding is equal
 * in all sizes.
 */
const sized = (size: TextSize): StyleEntries => ({
  px: '$2',
  _icon: { props: { size } },
  _text: { props: { size } },
});

export const Badge = styleRecord({
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: '$xs',
  variants: {
    action: {
      error: look('Error', 'error'),
      warning: look('Warning', 'warning'),
      success: look('Success', 'success'),
      info: look('Info', 'info'),
      muted: look('Muted', 'secondary'),
    },
    variant: { solid: {}, outline: { borderWidth: '$1' } },
    size: { sm: sized('2xs'), md: sized('xs'), lg: sized('sm') },
  },
  defaultProps: { action: 'info', variant: 'solid', size: 'md' },
  ':disabled': { opacity: 0.5 },
});

export const BadgeIcon = styleRecord({ props: { size: 'md' } });

export const BadgeText = styleRecord({ textTransform: 'uppercase' });
