import { Icon } from '#/components/Icon';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { useCurrentLanguage, useFormatMessage } from '#/core/texts';

/** Points to the side where lines begin. Pages with a header of their own put it in the leading slot. */
export function BackButton({ onPress, testID }: Pick<PressableWithEffectProps, 'onPress' | 'testID'>) {
  const formatMessage = useFormatMessage();
  const language = useCurrentLanguage();
  return (
    <PressableWithEffect
      borderRadius="$sm"
      hitSlop={12}
      accessibilityLabel={formatMessage('back')}
      onPress={onPress}
      testID={testID}
    >
      <Icon name={language === 'en' ? 'arrow-back' : 'arrow-forward'} size="lg" />
    </PressableWithEffect>
  );
}
