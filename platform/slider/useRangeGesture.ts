import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { isRTL } from '../mirror';
import { sliderKeys } from './sliderKeys';

export type Range = readonly [number, number];
export type RangeEnd = 0 | 1;

export interface RangeGesture {
  value: Range;
  minValue?: number;
  maxValue?: number;
  step?: number;
  isDisabled?: boolean;
  /** What screen readers call the lower and the upper end. */
  labels: readonly [string, string];
  /** Each range that the finger passes. */
  onChange?: (value: Range) => void;
  /** The range at which the finger lets go. */
  onChangeEnd?: (value: Range) => void;
}

/** Moves two thumbs that never pass each other, by finger, keyboard and screen reader. The caller draws them. */
export function useRangeGesture({
  value,
  minValue = 0,
  maxValue = 100,
  step = 1,
  isDisabled,
  labels,
  onChange,
  onChangeEnd,
}: RangeGesture) {
  // While one is dragged, the finger alone says where the thumbs are.
  const [dragged, setDragged] = useState<Range | null>(null);
  const [focused, setFocused] = useState<RangeEnd | null>(null);
  const width = useRef(1);
  const held = useRef<RangeEnd>(0);
  const grabbedAt = useRef({ pageX: 0, pageY: 0 });
  const range = dragged ?? value;
  const shareOf = (each: number) => (each - minValue) / (maxValue - minValue);

  const moved = (end: RangeEnd, to: number): Range => {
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

  const frameProps: ViewProps = {
    onLayout: event => (width.current = event.nativeEvent.layout.width),
    onStartShouldSetResponder: () => !isDisabled,
    onResponderGrant: event => {
      grabbedAt.current = { pageX: event.nativeEvent.pageX, pageY: event.nativeEvent.pageY };
      held.current = valueAt(event) < (range[0] + range[1]) / 2 ? 0 : 1;
    },
    onResponderMove: event => {
      const { pageX, pageY } = event.nativeEvent;
      // A finger that goes up or down scrolls the page, and must leave the range alone.
      if (!dragged && Math.abs(pageY - grabbedAt.current.pageY) > Math.abs(pageX - grabbedAt.current.pageX))
        return;
      const at = valueAt(event);
      // Where both thumbs lie together, the first move says which one was meant.
      if (!dragged && range[0] === range[1]) held.current = at < range[0] ? 0 : 1;
      const next = moved(held.current, at);
      setDragged(next);
      change(next);
    },
    onResponderRelease: event => finish(moved(held.current, valueAt(event))),
    onResponderTerminate: () => setDragged(null),
  };

  const thumbProps = (end: RangeEnd): ViewProps => {
    const share = shareOf(range[end]);
    const stepBy = (steps: number) => finish(moved(end, range[end] + steps * step));
    return {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityLabel: labels[end],
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }) => stepBy(nativeEvent.actionName === 'increment' ? 1 : -1),
      'aria-valuemin': end === 0 ? minValue : range[0],
      'aria-valuemax': end === 0 ? range[1] : maxValue,
      'aria-valuenow': range[end],
      ...sliderKeys(isDisabled, stepBy, hasFocus => setFocused(hasFocus ? end : null)),
      pointerEvents: 'none',
      style: {
        position: 'absolute',
        height: '100%',
        aspectRatio: 1,
        left: `${share * 100}%`,
        transform: [{ translateX: `${(isRTL ? share : -share) * 100}%` }],
      },
    };
  };

  return {
    /** For the view that holds track and thumbs; its children must take no touches. */
    frameProps,
    thumbProps,
    focusedEnd: focused,
    /** Where the track between the thumbs lies. */
    filled: {
      marginStart: `${shareOf(range[0]) * 100}%`,
      width: `${(shareOf(range[1]) - shareOf(range[0])) * 100}%`,
    } as const,
  };
}
