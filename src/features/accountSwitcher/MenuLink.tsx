import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';

interface MenuLinkProps {
  text: string;
  onPress: () => void;
  testID: string;
}

export function MenuLink({ text, onPress, testID }: MenuLinkProps) {
  return (
    <PressableWithEffect
      testID={testID}
      accessibilityRole="link"
      minH={44}
      justifyContent="center"
      onPress={onPress}
    >
      <Text fontSize={12} color="$grey500">
        {text}
      </Text>
    </PressableWithEffect>
  );
}
