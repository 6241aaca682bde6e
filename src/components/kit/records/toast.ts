/*
 * Styles a toast and its two texts; the toast's action and variant choose the colours.
 */
import { styleRecord } from '../record';
import { messageActions, messageVariants, statusSurface } from './shared';

/**
 * `attention` stands after the spread, so it would replace a shared action of that name. It is
 * also the default, together with `solid`.
 */
export const Toast = styleRecord({
  px: '$4',
  py: '$3',
  borderRadius: '$sm',
  flexDirection: 'row',
  m: '$3',
  variants: {
    action: {
      ...messageActions,
      attention: statusSurface(
        'Muted',
        'secondary',
        { _icon: { color: '$secondary600' } },
        { _icon: { color: '$secondary400' } },
      ),
    },
    variant: messageVariants,
  },
  defaultProps: { hardShadow: '5', variant: 'solid', action: 'attention' },
  _web: { pointerEvents: 'auto' },
});

/**
 * The size under `props` also selects the size axis of Text when both records are resolved
 * together.
 */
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
