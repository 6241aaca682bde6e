import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { KeyboardAvoidingView, View as PlainView } from 'react-native';
import { animatedPart } from './animatedPart';
import { backdrop } from './backdrop';
import { closeButton } from './closeButton';
import type { ModalProps } from './Modal';
import * as records from './records';
import { styled } from './styled';

const Frame = styled(KeyboardAvoidingView, [records.AlertDialog], { isWhole: true });

/** A question that wants an answer: a press beside it does not count as one unless the owner says so. */
export function AlertDialog({ isOpen = false, onClose, closeOnOverlayClick = false, ...frame }: ModalProps) {
  return (
    <Overlay
      isOpen={isOpen}
      label={frame.accessibilityLabel}
      onClose={onClose}
      closesBeside={closeOnOverlayClick}
    >
      <Frame role="alertdialog" behavior="padding" {...frame} />
    </Overlay>
  );
}

export const AlertDialogBackdrop = styled(backdrop(records.AlertDialogBackdrop), [
  records.AlertDialogBackdrop,
]);

/** Never higher than the window; its body scrolls. */
export const AlertDialogContent = styled(
  animatedPart(records.AlertDialogContent),
  [{ maxHeight: '90%' }, records.AlertDialogContent],
  { part: '_content' },
);
export const AlertDialogHeader = styled(PlainView, [records.AlertDialogHeader]);
export const AlertDialogBody = styled(ScrollView, [records.AlertDialogBody]);
export const AlertDialogFooter = styled(PlainView, [records.AlertDialogFooter]);
export const AlertDialogCloseButton = closeButton(records.AlertDialogCloseButton);
