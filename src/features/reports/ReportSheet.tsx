import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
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
import { useIsLargeLayout } from '#/core/palette';
import { useFormatMessage } from '#/core/texts';

interface ReportSheetProps {
  open: boolean;
  setOpen: (open: boolean) => void;
  /** Draws the form, anew at each opening. */
  children: (form: { onClose: () => void; isModalView: boolean }) => ReactNode;
}

/** Holds the form of a report: a sheet on phones, a centred modal at the large layout. */
export function ReportSheet({ open, setOpen, children }: ReportSheetProps) {
  const formatMessage = useFormatMessage();
  const isLarge = useIsLargeLayout();
  const title = formatMessage('generate_report_heading');

  const onClose = () => {
    Keyboard.dismiss();
    setOpen(false);
  };
  const form = <ErrorHandler>{children({ onClose, isModalView: isLarge })}</ErrorHandler>;

  if (!isLarge) {
    return (
      <Bottomsheet open={open} onClose={onClose} title={title} isScrollView>
        {form}
      </Bottomsheet>
    );
  }
  return (
    <Modal isOpen={open} onClose={onClose}>
      <ModalBackdrop />
      <ModalContent w={510} maxWidth="100%" bg="$singletons50">
        <ModalHeader px="$6">
          {/* As far from the start as the button takes at the end. */}
          <Heading flex={1} ms={36} fontSize={18} fontWeight="$semibold" textAlign="center">
            {title}
          </Heading>
          <ModalCloseButton accessibilityLabel={formatMessage('close')}>
            <Icon name="close" size="md" />
          </ModalCloseButton>
        </ModalHeader>
        <ModalBody px="$6" pt="$2" pb="$6">
          {form}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
