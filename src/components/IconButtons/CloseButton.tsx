import { Icon } from '#/components/Icon';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { useFormatMessage } from '#/core/texts';

/** For sheets and pop-ups that draw their own close control. */
export function CloseButton({ onPress, testID }: Pick<PressableWithEffectProps, 'onPress' | 'testID'>) {
  const formatMessage = useFormatMessage();
  return (
    <PressableWithEffect
      p="$3"
      borderRadius="$md"
      accessibilityLabel={formatMessage('close')}
      onPress={onPress}
      testID={testID}
    >
      <Icon name="close" size="lg" />
    </PressableWithEffect>
  );
}
