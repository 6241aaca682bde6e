import { type StyleEntries, styleRecord } from '../record';
import { type Status, type StatusScale, statusSurface } from './shared';

const look = (status: Status, scale: StatusScale): StyleEntries =>
  statusSurface(status, scale, { _icon: { color: `$${scale}500` } });

export const Alert = styleRecord({
  alignItems: 'center',
  p: '$3',
  flexDirection: 'row',
  borderRadius: '$sm',
  variants: {
    action: {
      error: look('Error', 'error'),
      warning: look('Warning', 'warning'),
      success: look('Success', 'success'),
      info: look('Info', 'info'),
      muted: look('Muted', 'secondary'),
    },
    variant: {
      solid: {},
      outline: { borderWidth: '$1', bg: '$white', _dark: { bg: '$black' } },
      accent: { borderLeftWidth: '$4' },
    },
  },
  defaultProps: { variant: 'solid', action: 'info' },
});

export const AlertIcon = styleRecord({ props: { size: 'md' } });

export const AlertText = styleRecord({ flex: 1 });
