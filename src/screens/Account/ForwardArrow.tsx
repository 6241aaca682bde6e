import { directed } from '@sellvane/platform/mirror/directed';
import { Icon, type IconProps } from '#/components/Icon';

/** Ends a row that leads to another screen. */
export function ForwardArrow(look: Pick<IconProps, 'size' | 'color'>) {
  return <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} {...look} />;
}
