/*
 * Draws a slider with a filled bar and two thumbs, while useRangeGesture supplies the behaviour.
 * The value, limits and handlers go into that hook; what comes back is spread over the drag
 * surface, the frame, the bar and the thumbs.
 */
import { ThumbDrag } from '@sellvane/platform/slider/ThumbDrag';
import { type RangeEnd, type RangeGesture, useRangeGesture } from '@sellvane/platform/slider/useRangeGesture';
import { View as PlainView } from 'react-native';
import * as records from './records';
import { noOutline } from './records/shared';
import { type Styled, styled } from './styled';

const Frame = styled(PlainView, [records.Slider], { isWhole: true });
const Track = styled(PlainView, [records.SliderTrack], { part: '_other' });
const Filled = styled(PlainView, [records.SliderFilledTrack], { part: '_other' });
/**
 * The index in this pair is passed to thumbProps as the range end: 0 is the left thumb, 1 the
 * right. Swapping them would give each thumb the props of the other.
 */
const thumbs = [
  styled(PlainView, [noOutline, records.RangeSliderLeftThumb], { part: '_other' }),
  styled(PlainView, [noOutline, records.RangeSliderRightThumb], { part: '_other' }),
] as const;

export type RangeSliderProps = RangeGesture & Omit<Styled<typeof PlainView>, 'children'>;

/** A slider with two thumbs that never pass each other. */
export function RangeSlider({
  value,
  minValue,
  maxValue,
  step,
  labels,
  onChange,
  onChangeEnd,
  isDisabled,
  ...props
}: RangeSliderProps) {
  const { dragProps, frameProps, thumbProps, focusedEnd, filled } = useRangeGesture({
    value,
    minValue,
    maxValue,
    step,
    labels,
    onChange,
    onChangeEnd,
    isDisabled,
  });
  // The hook's frameProps follow the caller's props and so win where both name the same one.
  return (
    <ThumbDrag {...dragProps}>
      <Frame {...props} {...frameProps} isDisabled={isDisabled}>
        <Track variant="horizontal" h="$1" pointerEvents="none">
          <Filled h="$full" style={filled} />
        </Track>
        {thumbs.map((Thumb, end) => (
          <Thumb key={end} {...thumbProps(end as RangeEnd)} isFocused={focusedEnd === end} />
        ))}
      </Frame>
    </ThumbDrag>
  );
}
