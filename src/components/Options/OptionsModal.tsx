import { ErrorHandler } from '#/components/ErrorHandler';
import { Icon } from '#/components/Icon';
import {
  Heading,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalHeader,
} from '#/components/kit';
import { translate } from '#/core/texts';
import type { OptionsPickerProps } from './OptionsSheet';
import { StagedList } from './StagedList';

export function OptionsModal({ open, title, ...list }: Omit<OptionsPickerProps, 'reset' | 'placeholder'>) {
  return (
    <Modal isOpen={open} accessibilityLabel={title} onClose={list.onClose}>
      <ModalBackdrop />
      <ModalContent bg="$singletons50">
        <ModalHeader bg="$singletons50" borderBottomWidth="$1" borderColor="$borderLight300">
          <Heading flex={1} variant="title" fontFamily="$body" color="$grey800">
            {title}
          </Heading>
          <ModalCloseButton accessibilityLabel={translate('close')}>
            <Icon name="close" size="md" color="trueGray500" />
          </ModalCloseButton>
        </ModalHeader>
        <ModalBody pb="$4">
          <ErrorHandler>
            <StagedList {...list} applyLabel={translate('confirm')} />
          </ErrorHandler>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
