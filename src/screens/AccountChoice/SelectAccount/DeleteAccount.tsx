import { isIOS } from '@sellvane/platform/device';
import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { useState } from 'react';
import {
  Button,
  ButtonText,
  Heading,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalContent,
  ModalHeader,
  Text,
  VStack,
} from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { SELLVANE_CONSUMER_APPSTORE_LINK, SELLVANE_CONSUMER_PLAYSTORE_LINK } from '#/core/addresses';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { translate } from '#/core/texts';
import { useOwnEmail, useTrackedLogout } from '#/features/session';
import { DeleteAccountConfirmation } from '#/features/session/DeleteAccountConfirmation';

const STORE_PAGE = isIOS ? SELLVANE_CONSUMER_APPSTORE_LINK : SELLVANE_CONSUMER_PLAYSTORE_LINK;

/** The way out for somebody who only looks for the marketplace's own app. */
export function DeleteAccount() {
  const logout = useTrackedLogout();
  const email = useOwnEmail();
  const [isOpen, setOpen] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  const onceClosed = useOnceClosed();

  const close = () => setOpen(false);

  const askToConfirm = () => {
    close();
    onceClosed(() => setConfirming(true));
  };

  return (
    <VStack mt="$4">
      {email ? (
        <Text variant="caption" color="$grey500" textAlign="left">
          {email}
        </Text>
      ) : null}
      <PressableWithEffect
        testID="delete-account-link"
        role="link"
        minHeight={44}
        justifyContent="center"
        onPress={() => setOpen(true)}
      >
        <Text variant="caption" textAlign="left">
          {`${translate('select_account_screen.delete_account.text1')} `}
          <Text variant="caption" color="$blue600" underline>
            {translate('select_account_screen.delete_account.text2')}
          </Text>
        </Text>
      </PressableWithEffect>

      <Modal
        isOpen={isOpen}
        accessibilityLabel={translate('select_account_screen.delete_account.modal.title')}
        onClose={close}
      >
        <ModalBackdrop />
        <ModalContent w="90%" maxWidth={480}>
          <ModalHeader>
            <Heading size="md" textAlign="left">
              {translate('select_account_screen.delete_account.modal.title')}
            </Heading>
          </ModalHeader>
          <ModalBody>
            <Text textAlign="left">
              {translate('select_account_screen.delete_account.modal.description')}
            </Text>
            <VStack gap="$3" mt="$6" mb="$2">
              <Button
                size="xl"
                testID="switch-to-consumer-app-btn"
                onPress={() => void openOutside(STORE_PAGE, ExceptionContexts.REDIRECT_TO_LINK_EXCEPTION)}
              >
                <ButtonText variant="large">
                  {translate('select_account_screen.delete_account.modal.switch_to_sellvane')}
                </ButtonText>
              </Button>
              <Button size="xl" variant="outline" testID="logout-btn" onPress={logout}>
                <ButtonText variant="large">{translate('logout')}</ButtonText>
              </Button>
              <Button size="xl" variant="link" testID="delete-account-btn" onPress={askToConfirm}>
                <ButtonText variant="large" color="$primary500">
                  {translate('select_account_screen.delete_account.modal.delete')}
                </ButtonText>
              </Button>
            </VStack>
          </ModalBody>
        </ModalContent>
      </Modal>
      <DeleteAccountConfirmation
        texts="select_account_screen.delete_account_confirmation.modal"
        isOpen={isConfirming}
        onClose={() => setConfirming(false)}
      />
    </VStack>
  );
}
