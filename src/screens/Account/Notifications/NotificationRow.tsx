import { Box, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import { type InboxNotification, NOTIFICATIONS_STATUS } from '#/features/notifications/inboxApi';

interface NotificationRowProps {
  notification: InboxNotification;
  onPress: (notification: InboxNotification) => void;
}

export function NotificationRow({ notification, onPress }: NotificationRowProps) {
  const { id, status, attributes } = notification;
  const isNew = status === NOTIFICATIONS_STATUS.SEEN;
  return (
    <PressableWithEffect
      testID={`notification-${id}`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      minHeight={72}
      px="$4"
      py="$3"
      bg={isNew ? '$blue50' : '$white'}
      borderBottomWidth="$1"
      borderColor="$grey100"
      onPress={() => onPress(notification)}
    >
      {isNew ? (
        <Box
          testID="new-dot"
          role="img"
          aria-label={translate('notifications.unread')}
          w={8}
          h={8}
          borderRadius="$full"
          bg="$primary500"
        />
      ) : null}
      <VStack flex={1}>
        <Text fontFamily="$heading" fontSize={15} color="$grey800" textAlign="left" numberOfLines={1}>
          {attributes?.title}
        </Text>
        <Text fontSize={13} color="$grey500" textAlign="left" numberOfLines={1}>
          {attributes?.description}
        </Text>
      </VStack>
    </PressableWithEffect>
  );
}
