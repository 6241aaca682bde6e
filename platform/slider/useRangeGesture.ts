import { useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { isRTL } from '../mirror';
import { sliderKeys } from './sliderKeys';
import type { ThumbDragProps } from './ThumbDrag';
import { runOf, shareAt } from './thumbScale';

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
  const size = useRef({ length: 1, thickness: 0 });
  const grab = useRef({ end: 0 as RangeEnd, from: value });
  const range = dragged ?? value;
  const shareOf = (each: number) => (each - minValue) / (maxValue - minValue);

  const moved = (end: RangeEnd, to: number, [low, high] = range): Range => {
    const stepped = minValue + Math.round((to - minValue) / step) * step;
    return end === 0
      ? [Math.max(minValue, Math.min(stepped, high)), high]
      : [low, Math.min(maxValue, Math.max(stepped, low))];
  };
  /** The range with the held thumb as far from its old place as the finger is from where it came down. */
  const followed = (way: number) => {
    const { from } = grab.current;
    const forward = (isRTL ? -way : way) / runOf(size.current);
    // Where both thumbs lie together, the way says which one is meant.
    const end = from[0] < from[1] ? grab.current.end : forward < 0 ? 0 : 1;
    return moved(end, from[end] + forward * (maxValue - minValue), from);
  };
  const change = (next: Range) => {
    if (next[0] !== range[0] || next[1] !== range[1]) onChange?.(next);
  };
  const finish = (next: Range) => {
    // A busy phone may not have drawn the last change yet, so there is nothing to compare with.
    onChange?.(next);
    setDragged(null);
    onChangeEnd?.(next);
  };

  const dragProps: Omit<ThumbDragProps, 'children'> = {
    isFixed: isDisabled,
    onStart: place => {
      const share = shareAt(place, size.current);
      const end = (isRTL ? 1 - share : share) < (shareOf(range[0]) + shareOf(range[1])) / 2 ? 0 : 1;
      grab.current = { end, from: range };
    },
    onMove: way => {
      const next = followed(way);
      setDragged(next);
      change(next);
    },
    onEnd: way => finish(followed(way)),
    onCancel: () => {
      onChange?.(grab.current.from);
      setDragged(null);
    },
  };

  const frameProps: ViewProps = {
    onLayout: ({ nativeEvent: { layout } }) =>
      (size.current = { length: layout.width, thickness: layout.height }),
    // What lies around it would take a touch for its own, and put the keyboard away.
    onStartShouldSetResponder: () => !isDisabled,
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
    /** For the `ThumbDrag` around the frame. */
    dragProps,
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
