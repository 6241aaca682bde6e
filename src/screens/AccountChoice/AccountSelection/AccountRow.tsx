/*
 * Draws one account as a radio option. It keeps no state: the list says whether the row is
 * selected and is told of presses. Selection shows in the border, font and colour and in a check
 * mark.
 */
import { Icon } from '#/components/Icon';
import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';

interface AccountRowProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * The name takes the free width on a single line, so a long one is cut short instead of pushing
 * the check mark out.
 */
export function AccountRow({ name, isSelected, onPress, testID }: AccountRowProps) {
  return (
    <PressableWithEffect
      testID={testID}
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      minH={58}
      mb="$3"
      px="$4"
      gap={12}
      borderWidth={1}
      borderRadius="$md"
      borderColor={isSelected ? '$primary500' : '$grey100'}
    >
      <Text
        flex={1}
        numberOfLines={1}
        textAlign="left"
        fontFamily={isSelected ? '$heading' : '$body'}
        color={isSelected ? '$primary500' : '$grey900'}
      >
        {name}
      </Text>
      {isSelected ? <Icon name="check-circle" size="md" color="$primary500" /> : null}
    </PressableWithEffect>
  );
}
