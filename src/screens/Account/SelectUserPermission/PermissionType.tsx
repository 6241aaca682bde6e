import { Box, HStack, Radio, RadioIcon, RadioIndicator, Text, VStack } from '#/components/kit';
import type { PermissionGroup } from '#/features/employees';

const withoutPrefix = (name: string) => name.replace('dealer-', '');

/** A permission group to choose, with all that it allows. */
export function PermissionType({ group, value }: { group: PermissionGroup; value: string }) {
  const title = withoutPrefix(group.group_name_no_prefix);
  return (
    <Radio
      value={value}
      size="sm"
      accessibilityLabel={title}
      hitSlop={0}
      py="$4"
      gap="$3"
      alignItems="flex-start"
      borderBottomWidth="$1"
      borderColor="$grey100"
    >
      <VStack flex={1} gap="$1">
        <Text fontFamily="$heading" fontSize={16} lineHeight={24} color="$grey900" textAlign="left">
          {title}
        </Text>
        {group.permissions.map(permission => (
          <HStack key={permission.codename} gap="$2">
            <Box w={4} h={4} mt={8} borderRadius="$full" bg="$grey400" />
            <Text flex={1} variant="paragraph" color="$grey500" textAlign="left">
              {withoutPrefix(permission.title)}
            </Text>
          </HStack>
        ))}
      </VStack>
      <RadioIndicator mt={4}>
        <RadioIcon />
      </RadioIndicator>
    </Radio>
  );
}
