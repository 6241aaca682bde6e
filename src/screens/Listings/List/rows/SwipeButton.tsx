import { Icon, type IconName } from '#/components/Icon';
import { Center, type ColorValue, Pressable, Text } from '#/components/kit';
import { translate } from '#/core/texts';

interface SwipeButtonProps {
  action: 'edit' | 'delete' | 'deactivate' | 'activate';
  icon: IconName;
  bg: ColorValue;
  /** While false, the button is veiled and takes no press. */
  active: boolean;
  onPress: () => void;
}

export function SwipeButton({ action, icon, bg, active, onPress }: SwipeButtonProps) {
  return (
    <Pressable
      testID={`${action}-action`}
      accessibilityRole="button"
      w="$20"
      h="$full"
      bg={bg}
      // The row cuts off what lies around it.
      style={{ outlineOffset: -4, outlineColor: 'white' }}
      $pressed-opacity={0.8}
      isDisabled={!active}
      onPress={onPress}
    >
      <Center flex={1} space="xs">
        <Icon name={icon} size="md" color="$singletons50" />
        <Text fontFamily="$heading" color="$singletons50" textAlign="center">
          {translate(action)}
        </Text>
      </Center>
      {active ? null : (
        <Center position="absolute" top={0} bottom={0} left={0} right={0} bg="$singletonsTransparentBlack">
          <Icon name="close" size="xl" color="$singletons50" />
        </Center>
      )}
    </Pressable>
  );
}
