import { directed } from '@sellvane/platform/mirror/directed';
import { Icon, type IconProps } from '#/components/Icon';
import { VStack, type VStackProps } from '#/components/kit';
import { Screen } from '#/components/Screen';

/** A page below the stack's header. In a wide window its content keeps to a column that can be read. */
export function Page({ bg = '$white', ...column }: VStackProps) {
  return (
    <Screen safeArea bg={bg} p="$0">
      <VStack flex={1} w="$full" maxWidth={760} alignSelf="center" {...column} />
    </Screen>
  );
}

/** Ends a row that leads to another screen. */
export function ForwardArrow(look: Pick<IconProps, 'size' | 'color'>) {
  return <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} {...look} />;
}
