import { Dialog } from '#/components/Dialog';
import { Button, ButtonText, HStack } from '#/components/kit';
import { Toast } from '#/components/Toast';
import { setShowDialog, updateDialogState } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import { words } from './words';

/** The app's one dialog and its one toast. */
export function Messages() {
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const close = () => dispatch(setShowDialog(false));
  const dialog = () =>
    dispatch(
      updateDialogState({
        showDialog: true,
        dialogTitle: words.car,
        dialogMsg: words.long,
        dialogLoading: false,
        dialogActions: [
          { label: words.cancel, testID: 'cancel', buttonType: 'outline', callback: close },
          { label: words.apply, testID: 'apply', buttonType: 'solid', callback: close },
        ],
      }),
    );
  return (
    <HStack space="md" flexWrap="wrap">
      <Button variant="outline" testID="open-dialog" onPress={dialog}>
        <ButtonText>Dialog</ButtonText>
      </Button>
      {(['success', 'warning', 'error'] as const).map(type => (
        <Button
          key={type}
          variant="outline"
          testID={`toast-${type}`}
          onPress={() => showToast(type, { title: words.car, message: words.long })}
        >
          <ButtonText>{`Toast ${type}`}</ButtonText>
        </Button>
      ))}
      <Dialog />
      <Toast />
    </HStack>
  );
}
