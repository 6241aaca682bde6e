import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

/** The leading control of every stacked screen's header. */
export function BackButton(props: Pick<PressableWithEffectProps, 'onPress' | 'testID'>) {
  return (
    <PressableWithEffect
      borderRadius={2}
      left={-4}
      hitSlop={10}
      role="button"
      accessibilityLabel={translate('back')}
      {...props}
    >
      <Icon name={directed('arrow-back', 'arrow-forward')} size="lg" />
    </PressableWithEffect>
  );
}
