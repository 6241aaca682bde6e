import { leftToRight } from '@sellvane/platform/mirror/directed';
import {
  AlertDialog,
  AlertDialogBackdrop,
  AlertDialogBody,
  AlertDialogContent,
  AlertDialogHeader,
  Button,
  ButtonSpinner,
  ButtonText,
  Heading,
  Text,
  VStack,
} from '#/components/kit';
import { translate } from '#/core/texts';
import { useAccountDeletion } from './accountDeletion';
import { useOwnEmail } from './hooks';

interface DeleteAccountConfirmationProps {
  /** The part of the catalogue that words the question. */
  texts: 'select_account_screen.delete_account_confirmation.modal' | 'settings_screen.account_deletion.modal';
  isOpen: boolean;
  onClose: () => void;
}

/** The last question before the account is deleted. A deletion that has begun goes on when it is closed. */
export function DeleteAccountConfirmation({ texts, isOpen, onClose }: DeleteAccountConfirmationProps) {
  const email = useOwnEmail();
  const { startDeletion, isDeleting } = useAccountDeletion();

  return (
    <AlertDialog
      isOpen={isOpen}
      accessibilityLabel={translate(`${texts}.title`)}
      onClose={onClose}
      closeOnOverlayClick
    >
      <AlertDialogBackdrop />
      <AlertDialogContent w="90%" maxWidth={480} bg="$singletons50">
        <AlertDialogHeader>
          <Heading size="md" textAlign="left">
            {translate(`${texts}.title`)}
          </Heading>
        </AlertDialogHeader>
        <AlertDialogBody>
          {email ? (
            <Text mb="$2" fontFamily="$heading" textAlign="left" style={leftToRight}>
              {email}
            </Text>
          ) : null}
          <Text variant="paragraph" textAlign="left">
            {translate(`${texts}.description`)}
          </Text>
          <VStack gap="$3" mt="$6" mb="$2">
            <Button size="xl" testID="delete-account-cancel-btn" isDisabled={isDeleting} onPress={onClose}>
              {isDeleting ? (
                <ButtonSpinner />
              ) : (
                <ButtonText variant="large">{translate('common.cancel')}</ButtonText>
              )}
            </Button>
            <Button
              size="xl"
              variant="link"
              testID="delete-account-confirm-btn"
              isDisabled={isDeleting}
              onPress={startDeletion}
            >
              <ButtonText variant="large">{translate(`${texts}.delete`)}</ButtonText>
            </Button>
          </VStack>
        </AlertDialogBody>
      </AlertDialogContent>
    </AlertDialog>
  );
}
