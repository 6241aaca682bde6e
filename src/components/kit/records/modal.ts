/*
 * Styles a dialog from its backdrop to its close button. The outer layer centres the content and
 * sets its width by size, `md` giving 80% up to 510.
 */
import { styleRecord } from '../record';
import { closeButton, fullCover, sizedLayer, springWithFade } from './shared';

export const Modal = styleRecord(sizedLayer);

/**
 * The colour is opaque, and the dimming comes from stopping the animation at half opacity.
 */
export const ModalBackdrop = styleRecord({
  ...fullCover,
  bg: '$backgroundLight950',
  ':initial': { opacity: 0 },
  ':animate': { opacity: 0.5 },
  ':exit': { opacity: 0 },
  ':transition': springWithFade,
  _web: { cursor: 'default' },
  _dark: { bg: '$backgroundDark950' },
});

/**
 * It grows from 0.9 to full scale on the spring while opacity runs for 250 ms. Leaving names
 * opacity alone.
 */
export const ModalContent = styleRecord({
  bg: '$backgroundLight50',
  rounded: '$lg',
  overflow: 'hidden',
  defaultProps: { softShadow: '3' },
  ':initial': { opacity: 0, scale: 0.9 },
  ':animate': { opacity: 1, scale: 1 },
  ':exit': { opacity: 0 },
  ':transition': springWithFade,
  _dark: { bg: '$backgroundDark900' },
});

export const ModalHeader = styleRecord({
  px: '$4',
  pt: '$4',
  pb: '$2',
  justifyContent: 'space-between',
  alignItems: 'center',
  flexDirection: 'row',
});

export const ModalBody = styleRecord({ px: '$4', pt: 0, pb: '$2' });

export const ModalFooter = styleRecord({
  p: '$4',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
  flexWrap: 'wrap',
});

export const ModalCloseButton = styleRecord(closeButton);
