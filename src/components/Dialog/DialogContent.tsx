import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useFirstFocus } from '@sellvane/platform/overlay/useFirstFocus';
import { ErrorHandler } from '#/components/ErrorHandler';
import {
  Button,
  ButtonText,
  HStack,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalContent,
  Text,
  VStack,
} from '#/components/kit';
import { Loader } from '#/components/Loader';
import { type DialogAction, type DialogState, useActionDialog } from '#/core/state/dialogState';
import { useIsLargeLayout } from '#/core/windowSize';

export function DialogContent({ dialog }: { dialog: DialogState }) {
  const isLarge = useIsLargeLayout();
  // What became of an action takes the place of the question, and would be closed unread.
  useFingerGuard(dialog.dialogTitle);
  const content = useFirstFocus(dialog.dialogLoading || dialog.dialogTitle);
  const { close } = useActionDialog();

  /** For Escape and the phone's back button: what "Cancel" does, or the only button. */
  const leave = () => {
    const { dialogActions: actions, dialogLoading } = dialog;
    if (dialogLoading) return;
    const wayOut = actions.find(({ buttonType }) => buttonType === 'outline') ?? actions[0];
    (wayOut?.callback ?? close)();
  };

  return (
    <Modal
      isOpen={dialog.showDialog}
      accessibilityLabel={typeof dialog.dialogTitle === 'string' ? dialog.dialogTitle : undefined}
      onClose={leave}
      closeOnOverlayClick={false}
    >
      <ModalBackdrop />
      <ModalContent
        bg="$singletons50"
        pt="$4"
        pb="$2"
        w={isLarge ? undefined : '$full'}
        maxWidth={isLarge ? 490 : 340}
      >
        <ErrorHandler>
          <ModalBody px="$0" bounces={false} contentContainerStyle={{ alignItems: 'center' }}>
            <VStack ref={content} gap="$3" px="$4" w="$full" alignItems={dialog.alignItems ?? 'center'}>
              {typeof dialog.dialogTitle === 'string' ? (
                <Text fontFamily="$heading" fontSize={18} lineHeight="$xl" textAlign="left">
                  {dialog.dialogTitle}
                </Text>
              ) : (
                dialog.dialogTitle
              )}
              {typeof dialog.dialogMsg === 'string' ? (
                <Text fontFamily="$body" fontSize={isLarge ? 14 : 16} lineHeight="$lg">
                  {dialog.dialogMsg}
                </Text>
              ) : (
                dialog.dialogMsg
              )}
              <HStack alignSelf="stretch" justifyContent="center" gap="$3" mt="$2">
                {dialog.dialogLoading ? (
                  <VStack my="$1" minH={40} flex={1}>
                    <Loader top={-10} />
                  </VStack>
                ) : (
                  dialog.dialogActions.map(action => <ActionButton key={action.label} {...action} />)
                )}
              </HStack>
            </VStack>
          </ModalBody>
        </ErrorHandler>
      </ModalContent>
    </Modal>
  );
}

function ActionButton({ label, testID, buttonType, callback, disabled }: DialogAction) {
  const isSolid = buttonType === 'solid';
  return (
    <Button
      flex={1}
      w="$full"
      variant={buttonType}
      onPress={callback}
      testID={`dialog-${testID}-btn`}
      isDisabled={disabled}
      borderColor={isSolid ? undefined : '$grey100'}
    >
      <ButtonText fontSize={14} fontWeight="$medium" {...(isSolid ? { color: '$singletons50' } : undefined)}>
        {label}
      </ButtonText>
    </Button>
  );
}
