import { Bottomsheet } from '#/components/Bottomsheet';
import { Button, ButtonText, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { requestNotificationPermission } from '#/features/notifications/usePermissionPrompt';

const TO_TURN_ON = {
  title: 'doYouWantToTurnOnNotification',
  lines: ['turnOnDealApp', 'selectSettings', 'tapOnNotifications'],
} as const;
const TO_TURN_OFF = { title: 'doYouWantToTurnOffNotification', lines: ['updateNotificationText'] } as const;

interface NotificationBottomProps {
  open: boolean;
  /** What the dealer has asked for. */
  isNotificationTurnedOn: boolean;
  onClose: () => void;
}

/** Only the system can switch notifications on or off: this sheet leads there. */
export function NotificationBottom({ open, isNotificationTurnedOn, onClose }: NotificationBottomProps) {
  const { title, lines } = isNotificationTurnedOn ? TO_TURN_ON : TO_TURN_OFF;

  const goToSettings = () => {
    if (!open) return;
    onClose();
    requestNotificationPermission();
  };

  return (
    <Bottomsheet
      open={open}
      onClose={onClose}
      title={translate(`account_screen.notification.${title}`)}
      titleFontSize={16}
    >
      <VStack gap="$1" py="$2">
        {lines.map(line => (
          <Text key={line} textAlign="left">
            {translate(`account_screen.notification.${line}`)}
          </Text>
        ))}
      </VStack>
      <Button testID="go-to-setting-btn" size="xl" mt="$4" onPress={goToSettings}>
        <ButtonText variant="large">{translate('account_screen.notification.goToSettings')}</ButtonText>
      </Button>
    </Bottomsheet>
  );
}
