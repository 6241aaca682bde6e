/*
 * Builds the alert from the shared message actions and variants, and sets `muted` itself, on the
 * secondary scale with its own icon colour.
 */
import { styleRecord } from '../record';
import { messageActions, messageVariants, statusSurface } from './shared';

export const Alert = styleRecord({
  alignItems: 'center',
  p: '$3',
  flexDirection: 'row',
  borderRadius: '$sm',
  variants: {
    action: {
      ...messageActions,
      muted: statusSurface('Muted', 'secondary', { _icon: { color: '$secondary500' } }),
    },
    variant: messageVariants,
  },
  defaultProps: { variant: 'solid', action: 'info' },
});

export const AlertIcon = styleRecord({ props: { size: 'md' } });

/**
 * Fills the row beside the icon, so long text wraps there.
 */
export const AlertText = styleRecord({ flex: 1 });
