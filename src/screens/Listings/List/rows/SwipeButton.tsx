import { Icon, type IconName } from '#/components/Icon';
import { Center, type ColorValue, Pressable, Text } from '#/components/kit';
import { translate } from '#/core/texts';
import type { RowAction } from './useRowActions';

const LOOKS: Record<RowAction['name'], [icon: IconName, bg: ColorValue]> = {
  edit: ['edit', '$grey600'],
  delete: ['delete', '$primary500'],
  activate: ['done', '$green500'],
  deactivate: ['do-not-disturb', '$grey600'],
};

/** While its action is not allowed, the button is veiled and takes no press. */
export function SwipeButton({ name, isAllowed, run }: RowAction) {
  const [icon, bg] = LOOKS[name];
  return (
    <Pressable
      testID={`${name}-action`}
      role="button"
      w="$20"
      h="$full"
      bg={bg}
      // The row cuts off what lies around it.
      style={{ outlineOffset: -4, outlineColor: 'white' }}
      $pressed-opacity={0.8}
      isDisabled={!isAllowed}
      onPress={run}
    >
      <Center flex={1}>
        <Icon name={icon} size="md" color="$singletons50" />
        <Text fontFamily="$heading" color="$singletons50" textAlign="center">
          {translate(name)}
        </Text>
      </Center>
      {isAllowed ? null : (
        <Center position="absolute" top={0} bottom={0} left={0} right={0} bg="$singletonsTransparentBlack">
          <Icon name="close" size="xl" color="$singletons50" />
        </Center>
      )}
    </Pressable>
  );
}
