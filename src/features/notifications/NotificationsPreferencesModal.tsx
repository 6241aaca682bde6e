/*
 * Shows the invitation in one of two wordings, depending on whether the permission is already
 * granted. It keeps no state: `usePermissionPrompt` decides when the dialog is open and what each
 * answer does. The accept button runs `onAccept`; the skip button, the cross and the modal's own
 * closing all run `onSkip`, so every way of declining ends alike.
 */
import { CloseButton } from '#/components/CloseButton';
import { IntroLeadsLogo1 } from '#/components/icons/IntroLeadsLogo1';
import {
  Button,
  ButtonText,
  Heading,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalContent,
  Text,
  VStack,
} from '#/components/kit';
import { translate } from '#/core/texts';
import { usePermissionPrompt } from './usePermissionPrompt';

/**
 * These are the last parts of text keys, which the markup completes: `title` becomes
 * `account_screen.notification.setNotificationPreferences`. With `as const` they stay literal
 * types, so a full key is not widened to a plain string.
 */
const WHEN_GRANTED = {
  title: 'setNotificationPreferences',
  text: 'chooseHowYouReceive',
  button: 'gotoPreferences',
} as const;
/**
 * Needs the same three fields as the granted wording, as the component picks one object and reads
 * all of them from it.
 */
const WHEN_DENIED = {
  title: 'turnOnNotification',
  text: 'stayUpToDate',
  button: 'enableNotification',
} as const;

/** Invites a dealer, once a device, to switch notifications on or to choose among them. It opens by itself. */
export function NotificationsPreferencesModal() {
  // `isGranted` also steers `onAccept` inside the hook, so the button's words and its effect
  // change together.
  const { isOpen, isGranted, onAccept, onSkip } = usePermissionPrompt();
  const { title, text, button } = isGranted ? WHEN_GRANTED : WHEN_DENIED;

  return (
    <Modal
      isOpen={isOpen}
      accessibilityLabel={translate(`account_screen.notification.${title}`)}
      onClose={onSkip}
    >
      <ModalBackdrop />
      <ModalContent w={340} maxWidth="92%" bg="$white">
        <CloseButton
          testID="notification-modal-close"
          iconSize="md"
          alignSelf="flex-end"
          m="$4"
          mb="$0"
          onPress={onSkip}
        />
        <ModalBody px="$6">
          <VStack alignItems="center" gap="$2">
            <IntroLeadsLogo1 />
            <Heading mt="$2" textAlign="center">
              {translate(`account_screen.notification.${title}`)}
            </Heading>
            <Text color="$grey600" textAlign="center">
              {translate(`account_screen.notification.${text}`)}
            </Text>
          </VStack>
          <Button testID="notification-modal-accept" size="xl" mt="$6" onPress={onAccept}>
            <ButtonText fontFamily="$heading" variant="large">
              {translate(`account_screen.notification.${button}`)}
            </ButtonText>
          </Button>
          <Button testID="notification-modal-skip" size="xl" variant="link" my="$1" onPress={onSkip}>
            <ButtonText variant="large">{translate('account_screen.notification.skip')}</ButtonText>
          </Button>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
