/*
 * Styles a tooltip as a full-size layer with a small box in it. On the web the layer lets the
 * pointer through and the box takes it back.
 */
import { styleRecord } from '../record';
import { springWithFade } from './shared';

export const Tooltip = styleRecord({ width: '$full', height: '$full', _web: { pointerEvents: 'none' } });

/**
 * `:initial`, `:animate` and `:exit` are not among the states of resolveStyle, so their values
 * stay out of the resolved style.
 */
export const TooltipContent = styleRecord({
  py: '$1',
  px: '$3',
  borderRadius: '$sm',
  bg: '$backgroundLight900',
  _text: { fontSize: '$xs', color: '$textLight50' },
  defaultProps: { hardShadow: '2' },
  ':initial': { opacity: 0, scale: 0.5 },
  ':animate': { opacity: 1, scale: 1 },
  ':exit': { opacity: 0, scale: 0.5 },
  ':transition': springWithFade,
  _web: { pointerEvents: 'auto' },
  _dark: { bg: '$backgroundDark800', _text: { color: '$textDark50' } },
});

/**
 * As the `_text` part of the box, this colour gives way to $textLight50.
 */
export const TooltipText = styleRecord({
  color: '$red400',
  fontFamily: '$body',
  _web: { userSelect: 'none' },
});
