/*
 * Gives buttons that raise the app's dialog and toasts through the same hooks the app's state
 * modules export.
 */
import { Dialog } from '#/components/Dialog';
import { Button, ButtonText, HStack } from '#/components/kit';
import { Toast } from '#/components/Toast';
import { useActionDialog } from '#/core/state/dialogState';
import { useShowToast } from '#/core/state/toastState';
import { words } from './words';

/** The app's one dialog and its one toast. */
export function Messages() {
  // Dialog and Toast are mounted below without props, so the buttons reach them only through these
  // two hooks.
  const dialog = useActionDialog();
  const showToast = useShowToast();
  // Both choices just close the dialog, so cancel and apply differ only in label, look and test
  // ID. Their order in the array is cancel first.
  const showDialog = () =>
    dialog.show(words.car, words.long, [
      { label: words.cancel, testID: 'cancel', buttonType: 'outline', callback: dialog.close },
      { label: words.apply, testID: 'apply', buttonType: 'solid', callback: dialog.close },
    ]);
  return (
    <HStack gap="$3" flexWrap="wrap">
      <Button variant="outline" testID="open-dialog" onPress={showDialog}>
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
