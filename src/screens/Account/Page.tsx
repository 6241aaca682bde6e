import { directed } from '@sellvane/platform/mirror/directed';
import { Icon, type IconProps } from '#/components/Icon';
import { Screen, type ScreenProps } from '#/components/Screen';

/** A page below the stack's header. What scrolls in it is as wide as the window, and has its content in a `column`. */
export const Page = (props: ScreenProps) => <Screen safeArea bg="$white" p="$0" {...props} />;

/** Ends a row that leads to another screen. */
export function ForwardArrow(look: Pick<IconProps, 'size' | 'color'>) {
  return <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} {...look} />;
}
