/*
 * Gives the parts of a slider their looks as separate records: the frame, the track, its filled
 * stretch and the thumb. resolveStyle lays nested entries by depth, so the fill and the thumb
 * repeat their state colours under `_dark`. Both range thumbs are the single thumb's record, so a
 * change to it reaches them too.
 */
import { styleRecord } from '../record';

/** The thumb is as high as the slider. */
export const Slider = styleRecord({
  justifyContent: 'center',
  alignItems: 'center',
  variants: { size: { sm: { h: '$4' }, md: { h: '$5' } } },
  defaultProps: { size: 'md' },
  ':disabled': { opacity: 0.4 },
});

/**
 * The filled track has no radius of its own; the clipping here rounds its ends.
 */
export const SliderTrack = styleRecord({
  bg: '$backgroundLight300',
  borderRadius: '$lg',
  overflow: 'hidden',
  variants: { variant: { horizontal: { width: '100%' }, vertical: { height: '100%' } } },
  _dark: { bg: '$backgroundDark700' },
});

/**
 * `_dark` is as deep as `:hover` and comes later, so without its own `:hover` its $primary400
 * would hide the hover colour.
 */
export const SliderFilledTrack = styleRecord({
  bg: '$primary500',
  ':focus': { bg: '$primary600' },
  ':active': { bg: '$primary600' },
  ':hover': { bg: '$primary600' },
  _dark: {
    bg: '$primary400',
    ':focus': { bg: '$primary300' },
    ':active': { bg: '$primary300' },
    ':hover': { bg: '$primary300' },
  },
});

/**
 * `:disabled` follows `:hover` at equal depth, so a disabled thumb under the pointer stays
 * $primary500; `:active` ranks 1.5 against 1 and still wins.
 */
export const SliderThumb = styleRecord({
  bg: '$primary500',
  position: 'absolute',
  borderRadius: '$full',
  defaultProps: { hardShadow: '1' },
  ':focus': { bg: '$primary600' },
  ':active': { bg: '$primary600' },
  ':hover': { bg: '$primary600' },
  ':disabled': { bg: '$primary500' },
  _web: {
    cursor: 'pointer',
    ':active': { outlineWidth: 4, outlineStyle: 'solid', outlineColor: '$primary400' },
    ':focus': { outlineWidth: 4, outlineStyle: 'solid', outlineColor: '$primary400' },
  },
  _dark: {
    bg: '$primary400',
    ':focus': { bg: '$primary300' },
    ':active': { bg: '$primary300' },
    ':hover': { bg: '$primary300' },
    ':disabled': { bg: '$primary500' },
    _web: { ':active': { outlineColor: '$primary500' }, ':focus': { outlineColor: '$primary500' } },
  },
});

export const SliderThumbInteraction = styleRecord({ borderRadius: 9999, zIndex: -1 });

export const RangeSliderLeftThumb = SliderThumb;
export const RangeSliderRightThumb = SliderThumb;
