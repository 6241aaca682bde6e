import { type ColorValue, Pressable, type PressableProps } from '#/components/kit';

export interface PressableWithEffectProps extends PressableProps {
  /** Background while the finger is down. */
  pressedBgColor?: ColorValue;
}

/** The pressable area behind buttons, chips, rows and cards. */
export function PressableWithEffect({ pressedBgColor = '$grey100', ...props }: PressableWithEffectProps) {
  return <Pressable role="button" $pressed-bg={pressedBgColor} {...props} />;
}
