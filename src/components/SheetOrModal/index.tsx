import type { ReactNode } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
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
import { useIsLargeSinceOpening } from '#/core/windowSize';

interface SheetOrModalProps {
  open: boolean;
  onClose: () => void;
  title: string;
  /** False while it must stay: nothing closes it then. */
  isDismissible?: boolean;
  modalWidth?: number;
  /** In the modal; a sheet's title stands at its start. */
  isTitleCentred?: boolean;
  /** False for a sheet whose content scrolls by itself, above buttons that stay. */
  isScrollView?: boolean;
  children: ReactNode;
}

/** As far from the start as the close button takes at the end. */
const centred = { ms: 36, textAlign: 'center' } as const;

/** A short page over the screen: a sheet on phones, a centred modal at the large layout. */
export function SheetOrModal({
  open,
  onClose,
  title,
  isDismissible = true,
  modalWidth = 437,
  isTitleCentred,
  isScrollView = true,
  children,
}: SheetOrModalProps) {
  const isLarge = useIsLargeSinceOpening(open);
  const content = <ErrorHandler>{children}</ErrorHandler>;

  if (!isLarge) {
    return (
      <Bottomsheet
        open={open}
        onClose={onClose}
        title={title}
        isDismissible={isDismissible}
        hideClose={!isDismissible}
        isScrollView={isScrollView}
      >
        {content}
      </Bottomsheet>
    );
  }
  return (
    <Modal isOpen={open} accessibilityLabel={title} onClose={isDismissible ? onClose : undefined}>
      <ModalBackdrop />
      <ModalContent w={modalWidth} maxWidth="100%" bg="$singletons50">
        <ModalHeader>
          <Heading
            flex={1}
            variant="title"
            color="$grey800"
            {...(isTitleCentred ? centred : { textAlign: 'left' })}
          >
            {title}
          </Heading>
          <ModalCloseButton
            testID="modal-close-btn"
            accessibilityLabel={translate('close')}
            isDisabled={!isDismissible}
            opacity={isDismissible ? 1 : 0}
          >
            <Icon name="close" size="md" />
          </ModalCloseButton>
        </ModalHeader>
        <ModalBody pb="$4">{content}</ModalBody>
      </ModalContent>
    </Modal>
  );
}
