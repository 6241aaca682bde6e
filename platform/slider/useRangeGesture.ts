import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps, ViewStyle } from 'react-native';
import { isRTL } from '../mirror';
import { sliderKeys } from './sliderKeys';
import { runOf, shareAt, TOUCH } from './thumbScale';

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
  const grab = useRef({
    finger: '',
    end: 0 as RangeEnd,
    from: value,
    pageX: 0,
    pageY: 0,
    reached: null as Range | null,
  });
  const range = dragged ?? value;
  const shareOf = (each: number) => (each - minValue) / (maxValue - minValue);

  const moved = (end: RangeEnd, to: number, [low, high] = range): Range => {
    const stepped = minValue + Math.round((to - minValue) / step) * step;
    return end === 0
      ? [Math.max(minValue, Math.min(stepped, high)), high]
      : [low, Math.min(maxValue, Math.max(stepped, low))];
  };
  /** The range with the held thumb as far from its old place as the finger is from where it came down. */
  const followed = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const { end, from } = grab.current;
    const way = (pageX - grab.current.pageX) / runOf(size.current);
    return moved(end, from[end] + (isRTL ? -way : way) * (maxValue - minValue), from);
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
    // A browser would take a finger that moves across for a scroll of its own.
    style: { touchAction: 'pan-y' } as ViewStyle,
    onLayout: ({ nativeEvent: { layout } }) =>
      (size.current = { length: layout.width, thickness: layout.height }),
    onStartShouldSetResponder: () => !isDisabled,
    onResponderGrant: ({ nativeEvent: { identifier, locationX, pageX, pageY } }) => {
      const share = shareAt(locationX, size.current);
      const end = (isRTL ? 1 - share : share) < (shareOf(range[0]) + shareOf(range[1])) / 2 ? 0 : 1;
      grab.current = { finger: identifier, end, from: range, pageX, pageY, reached: null };
    },
    onResponderMove: event => {
      const { finger, from, reached, ...start } = grab.current;
      // Another finger's moves are told here, too.
      if (event.nativeEvent.identifier !== finger) return;
      if (!reached) {
        const across = event.nativeEvent.pageX - start.pageX;
        // A finger that goes up or down scrolls the page, and must leave the range alone.
        if (Math.abs(across) < TOUCH || Math.abs(event.nativeEvent.pageY - start.pageY) > Math.abs(across))
          return;
        // Where both thumbs lie together, the first move says which one was meant.
        if (from[0] === from[1]) grab.current.end = across < 0 === isRTL ? 1 : 0;
      }
      const next = followed(event);
      grab.current.reached = next;
      setDragged(next);
      change(next);
    },
    onResponderRelease: () => {
      if (grab.current.reached) finish(grab.current.reached);
    },
    onResponderTerminate: () => {
      // The finger turned out to scroll the page.
      if (grab.current.reached) onChange?.(grab.current.from);
      setDragged(null);
    },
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
