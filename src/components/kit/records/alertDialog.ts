/*
 * Takes the dialog's layer, backdrop, content and close button from the modal and shared records,
 * so that changes there show here too; header, body and footer are its own.
 */
import { styleRecord } from '../record';
import { ModalBackdrop, ModalContent } from './modal';
import { closeButton, sizedLayer } from './shared';

export const AlertDialog = styleRecord(sizedLayer);

export const AlertDialogBackdrop = ModalBackdrop;

/**
 * Written after the spread, this pose replaces any exit pose of the modal as a whole.
 */
export const AlertDialogContent = styleRecord({ ...ModalContent, ':exit': { opacity: 0, scale: 0.9 } });

/**
 * No border width is named, so the colour shows once one is given.
 */
export const AlertDialogHeader = styleRecord({
  p: '$4',
  borderColor: '$borderLight300',
  justifyContent: 'space-between',
  alignItems: 'center',
  flexDirection: 'row',
  _dark: { borderColor: '$borderDark700' },
});

export const AlertDialogBody = styleRecord({ px: '$4', py: '$2' });

export const AlertDialogFooter = styleRecord({
  p: '$4',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
  flexWrap: 'wrap',
  borderColor: '$borderLight300',
  _dark: { borderColor: '$borderDark700' },
});

export const AlertDialogCloseButton = styleRecord(closeButton);
