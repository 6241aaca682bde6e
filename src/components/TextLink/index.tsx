import { Text, type TextProps } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';

/** A line of text to press, as high as a finger needs. */
export function TextLink({ testID, onPress, ...text }: Omit<TextProps, 'onPress'> & { onPress: () => void }) {
  return (
    <PressableWithEffect testID={testID} role="link" minH={44} justifyContent="center" onPress={onPress}>
      <Text color="$blue600" {...text} />
    </PressableWithEffect>
  );
}
