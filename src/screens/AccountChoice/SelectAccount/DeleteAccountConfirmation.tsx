import { type Ref, useImperativeHandle, useState } from 'react';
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
import { useFormatMessage } from '#/core/texts';
import { useAccountDeletion } from '#/features/session';

export interface Confirmation {
  showConfirmation: () => void;
}

/** The last question before the account is deleted. */
export function DeleteAccountConfirmation({ ref }: { ref: Ref<Confirmation> }) {
  const formatMessage = useFormatMessage();
  const [isOpen, setOpen] = useState(false);
  const { startDeletion, isDeleting } = useAccountDeletion();

  useImperativeHandle(ref, () => ({ showConfirmation: () => setOpen(true) }), []);

  const close = () => setOpen(false);

  return (
    <AlertDialog isOpen={isOpen} onClose={close} closeOnOverlayClick>
      <AlertDialogBackdrop />
      <AlertDialogContent w="90%" maxWidth={480}>
        <AlertDialogHeader>
          <Heading size="md" textAlign="left">
            {formatMessage('select_account_screen.delete_account_confirmation.modal.title')}
          </Heading>
        </AlertDialogHeader>
        <AlertDialogBody>
          <Text fontSize={14} textAlign="left">
            {formatMessage('select_account_screen.delete_account_confirmation.modal.description')}
          </Text>
          <VStack space="md" mt="$6" mb="$2">
            <Button size="xl" testID="delete-account-cancel-btn" isDisabled={isDeleting} onPress={close}>
              {isDeleting ? (
                <ButtonSpinner />
              ) : (
                <ButtonText fontSize={16}>{formatMessage('common.cancel')}</ButtonText>
              )}
            </Button>
            <Button
              size="xl"
              variant="link"
              testID="delete-account-confirm-btn"
              isDisabled={isDeleting}
              onPress={startDeletion}
            >
              <ButtonText fontSize={16}>
                {formatMessage('select_account_screen.delete_account_confirmation.modal.delete')}
              </ButtonText>
            </Button>
          </VStack>
        </AlertDialogBody>
      </AlertDialogContent>
    </AlertDialog>
  );
}
