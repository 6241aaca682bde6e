import { type StyleEntries, styleRecord } from '../record';
import { type Status, type StatusScale, statusSurface } from './shared';

const look = (status: Status, scale: StatusScale): StyleEntries =>
  statusSurface(status, scale, { _icon: { color: `$${scale}500` } });

export const Toast = styleRecord({
  px: '$4',
  py: '$3',
  borderRadius: '$sm',
  flexDirection: 'row',
  m: '$3',
  variants: {
    action: {
      error: look('Error', 'error'),
      warning: look('Warning', 'warning'),
      success: look('Success', 'success'),
      info: look('Info', 'info'),
      attention: statusSurface(
        'Muted',
        'secondary',
        { _icon: { color: '$secondary600' } },
        { _icon: { color: '$secondary400' } },
      ),
    },
    variant: {
      solid: {},
      outline: { borderWidth: '$1', bg: '$white', _dark: { bg: '$black' } },
      accent: { borderLeftWidth: '$4' },
    },
  },
  defaultProps: { hardShadow: '5', variant: 'solid', action: 'attention' },
  _web: { pointerEvents: 'auto' },
});

export const ToastTitle = styleRecord({
  fontWeight: '$medium',
  color: '$textLight900',
  props: { size: 'md' },
  _dark: { color: '$textDark50' },
});

export const ToastDescription = styleRecord({
  color: '$textLight700',
  props: { size: 'sm' },
  _dark: { color: '$textDark200' },
});
