import { Icon, type IconSize } from '#/components/Icon';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

interface CloseButtonProps extends PressableWithEffectProps {
  iconSize?: IconSize;
}

/** The small close glyph of alerts, toasts and modals. */
export function CloseButton({ iconSize = 'sm', ...pressable }: CloseButtonProps) {
  return (
    <PressableWithEffect hitSlop={14} accessibilityLabel={translate('close')} {...pressable}>
      <Icon name="close" size={iconSize} />
    </PressableWithEffect>
  );
}
