import { Icon, type IconName } from '#/components/Icon';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { type TextKey, translate } from '#/core/texts';

interface HeaderButtonProps extends PressableWithEffectProps {
  icon: IconName;
  /** What a screen reader says. */
  label: TextKey;
}

/** The glyph at the end of a detail page's header, which opens its sheet. */
export function HeaderButton({ icon, label, ...pressable }: HeaderButtonProps) {
  return (
    <PressableWithEffect
      testID="more-btn-dpv"
      accessibilityLabel={translate(label)}
      hitSlop={12}
      borderRadius="$sm"
      {...pressable}
    >
      <Icon name={icon} size="lg" />
    </PressableWithEffect>
  );
}
