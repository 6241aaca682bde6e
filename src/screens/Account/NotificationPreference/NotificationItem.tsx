import { isIOS } from '@sellvane/platform/device';
import type { ReactNode } from 'react';
import { Center, HStack, Switch, Text, VStack } from '#/components/kit';

interface NotificationItemProps {
  itemkey: string;
  title: string;
  description: string;
  icon?: ReactNode;
  isChild?: boolean;
  selected: boolean;
  /** It is drawn faint, and its switch does nothing. */
  isDisabled?: boolean;
  onSwitch: (itemkey: string) => void;
}

export function NotificationItem({
  itemkey,
  title,
  description,
  icon,
  isChild = false,
  selected,
  isDisabled = false,
  onSwitch,
}: NotificationItemProps) {
  return (
    <HStack
      testID={`notification-item-${itemkey}`}
      alignItems="center"
      gap="$3"
      py="$3"
      mt={isChild ? '$0' : '$3'}
      borderBottomWidth={isChild ? 1 : 0}
      borderColor="$grey100"
    >
      <HStack flex={1} alignItems="center" gap="$3" opacity={isDisabled ? 0.4 : 1}>
        {icon ? <Center w={24}>{icon}</Center> : null}
        <VStack flex={1}>
          <Text
            fontFamily={isChild ? '$medium' : '$heading'}
            fontSize={isChild ? 16 : 20}
            lineHeight={isChild ? 24 : 30}
            color="$grey900"
            textAlign="left"
          >
            {title}
          </Text>
          {description ? (
            <Text fontSize={13} lineHeight={20} color="$grey500" textAlign="left">
              {description}
            </Text>
          ) : null}
        </VStack>
      </HStack>
      <Switch
        accessibilityLabel={title}
        size={isIOS ? 'sm' : 'md'}
        value={selected}
        isDisabled={isDisabled}
        onToggle={() => onSwitch(itemkey)}
      />
    </HStack>
  );
}
