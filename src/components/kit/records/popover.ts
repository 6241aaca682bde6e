/*
 * Styles a popover with its arrow, backdrop and sections. It shares the sizing layer and close
 * button with the dialog but moves on a quicker transition.
 */
import { type Motion, styleRecord } from '../record';
import { closeButton, fullCover, sizedLayer } from './shared';

/**
 * Opacity waits 50 ms and then takes 50 ms, so the fade ends 100 ms after the start.
 */
const quickFade: Motion = {
  type: 'spring',
  damping: 18,
  stiffness: 250,
  mass: 0.9,
  opacity: { type: 'timing', duration: 50, delay: 50 },
};

export const Popover = styleRecord(sizedLayer);

/**
 * Background and shadow repeat those of the content in both schemes; change them together, or the
 * arrow stands out from the box.
 */
export const PopoverArrow = styleRecord({
  bg: '$backgroundLight50',
  zIndex: 1,
  position: 'absolute',
  overflow: 'hidden',
  h: '$3.5',
  w: '$3.5',
  props: { softShadow: '3' },
  ':transition': quickFade,
  _dark: { bg: '$backgroundDark900' },
});

/**
 * The stiffness must follow the spread, or 250 would win over 450. It dims to 0.1, against 0.5
 * behind a dialog.
 */
export const PopoverBackdrop = styleRecord({
  ...fullCover,
  bg: '$backgroundLight950',
  ':initial': { opacity: 0 },
  ':animate': { opacity: 0.1 },
  ':exit': { opacity: 0 },
  ':transition': { ...quickFade, stiffness: 450 },
  _web: { cursor: 'default' },
  _dark: { bg: '$backgroundDark950' },
});

export const PopoverContent = styleRecord({
  bg: '$backgroundLight50',
  rounded: '$lg',
  overflow: 'hidden',
  defaultProps: { softShadow: '3' },
  ':transition': quickFade,
  _dark: { bg: '$backgroundDark900' },
});

export const PopoverHeader = styleRecord({
  p: '$4',
  pb: '$2',
  justifyContent: 'space-between',
  alignItems: 'center',
  flexDirection: 'row',
});

export const PopoverBody = styleRecord({ p: '$4', pt: '$2' });

export const PopoverFooter = styleRecord({
  p: '$4',
  flexDirection: 'row',
  justifyContent: 'flex-end',
  alignItems: 'center',
  flexWrap: 'wrap',
  borderTopWidth: 1,
  borderColor: '$borderLight300',
  _dark: { borderColor: '$borderDark700' },
});

export const PopoverCloseButton = styleRecord(closeButton);
