import { CloseButton as CloseGlyph } from '#/components/CloseButton';
import type { PressableWithEffectProps } from '#/components/PressableWithEffect';

/** For sheets and pop-ups that draw their own close control. */
export function CloseButton(props: Pick<PressableWithEffectProps, 'onPress' | 'testID'>) {
  return <CloseGlyph p="$3" borderRadius="$md" iconSize="lg" {...props} />;
}
