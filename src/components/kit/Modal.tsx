import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { KeyboardAvoidingView, View as PlainView } from 'react-native';
import { animatedPart } from './animatedPart';
import { backdrop } from './backdrop';
import { closeButton } from './closeButton';
import * as records from './records';
import { type Styled, styled } from './styled';

const Frame = styled(KeyboardAvoidingView, [records.Modal], { isWhole: true });

export interface ModalProps extends Styled<typeof KeyboardAvoidingView> {
  isOpen?: boolean;
  onClose?: () => void;
  /** Whether a press beside the content closes it, as it does by itself. */
  closeOnOverlayClick?: boolean;
}

export function Modal({
  isOpen = false,
  onClose,
  closeOnOverlayClick,
  accessibilityLabel,
  ...frame
}: ModalProps) {
  return (
    <Overlay isOpen={isOpen} label={accessibilityLabel} onClose={onClose} closesBeside={closeOnOverlayClick}>
      <Frame behavior="padding" {...frame} />
    </Overlay>
  );
}

export const ModalBackdrop = styled(backdrop(records.ModalBackdrop), [records.ModalBackdrop]);

/** Never higher than the window; its body scrolls. */
export const ModalContent = styled(
  animatedPart(records.ModalContent),
  [{ maxHeight: '90%' }, records.ModalContent],
  { part: '_content' },
);
export const ModalHeader = styled(PlainView, [records.ModalHeader]);
export const ModalBody = styled(ScrollView, [records.ModalBody]);
export const ModalFooter = styled(PlainView, [records.ModalFooter]);

export const ModalCloseButton = closeButton(records.ModalCloseButton);
