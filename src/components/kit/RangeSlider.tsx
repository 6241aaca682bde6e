import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, type GestureResponderEvent, View as PlainView } from 'react-native';
import { isRTL } from '#/core/mirror';
import * as records from './records';
import { noOutline } from './records/shared';
import { sliderKeys } from './sliderKeys';
import { type Styled, styled } from './styled';

const Frame = styled(PlainView, [records.Slider], { isWhole: true });
const Track = styled(PlainView, [records.SliderTrack], { part: '_other' });
const Filled = styled(PlainView, [records.SliderFilledTrack], { part: '_other' });
const thumbs = [
  styled(PlainView, [noOutline, records.RangeSliderLeftThumb], { part: '_other' }),
  styled(PlainView, [noOutline, records.RangeSliderRightThumb], { part: '_other' }),
] as const;

type Range = readonly [number, number];
type End = 0 | 1;

export interface RangeSliderProps extends Omit<Styled<typeof PlainView>, 'children'> {
  value: Range;
  minValue?: number;
  maxValue?: number;
  step?: number;
  /** What screen readers call the lower and the upper end. */
  labels: readonly [string, string];
  /** Each range that the finger passes. */
  onChange?: (value: Range) => void;
  /** The range at which the finger lets go. */
  onChangeEnd?: (value: Range) => void;
}

/** A slider with two thumbs that never pass each other. */
export function RangeSlider({
  value,
  minValue = 0,
  maxValue = 100,
  step = 1,
  labels,
  onChange,
  onChangeEnd,
  isDisabled,
  ...props
}: RangeSliderProps) {
  // While one is dragged, the finger alone says where the thumbs are.
  const [dragged, setDragged] = useState<Range | null>(null);
  const [focused, setFocused] = useState<End | null>(null);
  const width = useRef(1);
  const held = useRef<End>(0);
  const range = dragged ?? value;
  const shareOf = (each: number) => (each - minValue) / (maxValue - minValue);

  const moved = (end: End, to: number): Range => {
    const stepped = minValue + Math.round((to - minValue) / step) * step;
    const [low, high] = range;
    return end === 0
      ? [Math.max(minValue, Math.min(stepped, high)), high]
      : [low, Math.min(maxValue, Math.max(stepped, low))];
  };
  const valueAt = ({ nativeEvent: { locationX } }: GestureResponderEvent) => {
    const part = locationX / width.current;
    return minValue + (isRTL ? 1 - part : part) * (maxValue - minValue);
  };
  const change = (next: Range) => {
    if (next[0] !== range[0] || next[1] !== range[1]) onChange?.(next);
  };
  const finish = (next: Range) => {
    change(next);
    setDragged(null);
    onChangeEnd?.(next);
  };

  return (
    <Frame
      {...props}
      isDisabled={isDisabled}
      onLayout={event => (width.current = event.nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !isDisabled}
      onResponderGrant={event => {
        const at = valueAt(event);
        held.current = at < (range[0] + range[1]) / 2 ? 0 : 1;
      }}
      onResponderMove={event => {
        const at = valueAt(event);
        // Where both thumbs lie together, the first move says which one was meant.
        if (!dragged && range[0] === range[1]) held.current = at < range[0] ? 0 : 1;
        const next = moved(held.current, at);
        setDragged(next);
        change(next);
      }}
      onResponderRelease={event => finish(moved(held.current, valueAt(event)))}
      onResponderTerminate={() => setDragged(null)}
    >
      <Track variant="horizontal" h="$1" pointerEvents="none">
        <Filled
          h="$full"
          ms={`${shareOf(range[0]) * 100}%`}
          w={`${(shareOf(range[1]) - shareOf(range[0])) * 100}%`}
        />
      </Track>
      {thumbs.map((Thumb, place) => {
        const end = place as End;
        const share = shareOf(range[end]);
        const stepBy = (steps: number) => finish(moved(end, range[end] + steps * step));
        return (
          <Thumb
            key={end}
            accessible
            accessibilityRole="adjustable"
            accessibilityLabel={labels[end]}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
              stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)
            }
            aria-valuemin={end === 0 ? minValue : range[0]}
            aria-valuemax={end === 0 ? range[1] : maxValue}
            aria-valuenow={range[end]}
            {...sliderKeys(isDisabled, stepBy, hasFocus => setFocused(hasFocus ? end : null))}
            isFocused={focused === end}
            pointerEvents="none"
            style={{
              height: '100%',
              aspectRatio: 1,
              left: `${share * 100}%`,
              transform: [{ translateX: `${(isRTL ? share : -share) * 100}%` }],
            }}
          />
        );
      })}
    </Frame>
  );
}
