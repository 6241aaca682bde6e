import { isIOS } from '@sellvane/platform/device';
import { Spoken } from '@sellvane/platform/Spoken';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '#/components/CloseButton';
import { Alert, Box, HStack, Text } from '#/components/kit';
import { resetNotificationDetails, useNotificationDetails } from '#/core/state/commonState';
import { useAppDispatch } from '#/core/state/hooks';

const NOTIFICATION_TIMEOUT_DURATION = 5000;

/** The short message that floats above the tab bar. */
export function NotificationAlert() {
  const { open, message } = useNotificationDetails();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();

  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => dispatch(resetNotificationDetails()), NOTIFICATION_TIMEOUT_DURATION);
    return () => clearTimeout(timer);
  }, [open, dispatch]);

  if (!open) return null;

  return (
    <Alert
      action="info"
      position="absolute"
      bottom={(isIOS ? 76 : 73) + insets.bottom}
      w="90%"
      alignSelf="center"
      p="$3"
      zIndex={100000}
    >
      <HStack flex={1} alignItems="center" justifyContent="space-between">
        <Spoken text={message} style={styles.message}>
          <Text color="$grey800" variant="large">
            {message}
          </Text>
        </Spoken>
        <CloseButton
          testID="notification-alert-close"
          ms="$3"
          onPress={() => dispatch(resetNotificationDetails())}
        />
      </HStack>
      <Box
        position="absolute"
        right={30}
        bottom={-5}
        w={10}
        h={10}
        bg="$backgroundLightInfo"
        transform={[{ rotate: '45deg' }]}
        zIndex={-1}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({ message: { flex: 1 } });
