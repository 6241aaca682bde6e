import { isRTL } from '@sellvane/platform/mirror';
import { sliderKeys } from '@sellvane/platform/slider/sliderKeys';
import { runOf, shareAt, TOUCH } from '@sellvane/platform/slider/thumbScale';
import { createContext, use, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  View as PlainView,
  type ViewProps,
} from 'react-native';
import * as records from './records';
import { noOutline } from './records/shared';
import { type Styled, styled } from './styled';

interface Run {
  share: number;
  isVertical: boolean;
}

const RunContext = createContext<Run>({ share: 0, isVertical: false });

const Frame = styled(PlainView, [noOutline, records.Slider], { isWhole: true });

export interface SliderProps extends Omit<Styled<typeof PlainView>, 'onChange'> {
  value?: number;
  defaultValue?: number;
  minValue?: number;
  maxValue?: number;
  step?: number;
  /** How far a key or a screen reader moves it, when a single step would be too little. */
  stride?: number;
  isReadOnly?: boolean;
  /** Each value that the finger passes. */
  onChange?: (value: number) => void;
  /** The value at which the finger lets go. */
  onChangeEnd?: (value: number) => void;
}

export function Slider({
  value,
  defaultValue,
  minValue = 0,
  maxValue = 100,
  step = 1,
  stride = step,
  isReadOnly,
  onChange,
  onChangeEnd,
  orientation = 'horizontal',
  ...props
}: SliderProps) {
  const isVertical = orientation === 'vertical';
  const [ownValue, setOwnValue] = useState(defaultValue ?? minValue);
  // While it is dragged, the finger alone says where the thumb is.
  const [dragged, setDragged] = useState<number | null>(null);
  const [hasFocus, setFocus] = useState(false);
  const size = useRef({ length: 1, thickness: 0 });
  const grab = useRef({ finger: '', place: 0, share: 0, isOnThumb: false, hasMoved: false });

  const current = dragged ?? value ?? ownValue;
  const share =
    maxValue > minValue ? Math.min(Math.max((current - minValue) / (maxValue - minValue), 0), 1) : 0;
  const isFixed = props.isDisabled || isReadOnly;

  const toStep = (raw: number) => {
    const stepped = minValue + Math.round((raw - minValue) / step) * step;
    return Math.min(Math.max(stepped, minValue), maxValue);
  };
  const isReversed = isVertical || isRTL;
  const place = ({ nativeEvent }: GestureResponderEvent) =>
    isVertical ? nativeEvent.pageY : nativeEvent.pageX;
  const valueAt = (event: GestureResponderEvent) => {
    const way = (place(event) - grab.current.place) / runOf(size.current);
    return toStep(minValue + (grab.current.share + (isReversed ? -way : way)) * (maxValue - minValue));
  };
  const change = (next: number) => {
    setOwnValue(next);
    if (next !== current) onChange?.(next);
  };
  const end = (next: number) => {
    change(next);
    setDragged(null);
    onChangeEnd?.(next);
  };
  const stepBy = (steps: number) => end(toStep(current + steps * stride));

  return (
    <RunContext value={{ share, isVertical }}>
      <Frame
        accessible
        accessibilityRole="adjustable"
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={current}
        {...sliderKeys(isFixed, stepBy, setFocus)}
        {...props}
        isFocused={hasFocus || dragged !== null}
        onLayout={({ nativeEvent: { layout } }) =>
          (size.current = isVertical
            ? { length: layout.height, thickness: layout.width }
            : { length: layout.width, thickness: layout.height })
        }
        onStartShouldSetResponder={() => !isFixed}
        // A list around it may still take a finger that moves across.
        onResponderTerminationRequest={() => dragged === null}
        onResponderGrant={event => {
          const { identifier, locationX, locationY } = event.nativeEvent;
          const fromStart = shareAt(isVertical ? locationY : locationX, size.current);
          const touched = isReversed ? 1 - fromStart : fromStart;
          const isOnThumb = Math.abs(touched - share) * runOf(size.current) <= size.current.thickness / 2;
          // A touch beside the thumb moves it there. On the thumb, only a drag moves it.
          grab.current = {
            finger: identifier,
            place: place(event),
            share: isOnThumb ? share : touched,
            isOnThumb,
            hasMoved: false,
          };
        }}
        onResponderMove={event => {
          // Another finger's moves are told here, too.
          if (event.nativeEvent.identifier !== grab.current.finger) return;
          if (!grab.current.hasMoved && Math.abs(place(event) - grab.current.place) < TOUCH) return;
          grab.current.hasMoved = true;
          const next = valueAt(event);
          setDragged(next);
          change(next);
        }}
        onResponderRelease={event => {
          if (grab.current.hasMoved || !grab.current.isOnThumb) end(valueAt(event));
        }}
        onResponderTerminate={() => setDragged(null)}
      />
    </RunContext>
  );
}

function Track({ style, ...props }: ViewProps) {
  const { isVertical } = use(RunContext);
  return (
    <PlainView
      pointerEvents="none"
      {...props}
      style={[isVertical ? { width: 4, height: '100%' } : { height: 4, width: '100%' }, style]}
    />
  );
}
export const SliderTrack = styled(Track, [records.SliderTrack], { part: '_other' });

function Filled({ style, ...props }: ViewProps) {
  const { share, isVertical } = use(RunContext);
  const length = `${share * 100}%` as const;
  return (
    <PlainView
      {...props}
      style={[
        style,
        isVertical ? { width: '100%', height: length, marginTop: 'auto' } : { height: '100%', width: length },
      ]}
    />
  );
}
export const SliderFilledTrack = styled(Filled, [records.SliderFilledTrack], { part: '_other' });

/** As high as its slider; it stays within the track at both ends. */
function Thumb({ style, ...props }: ViewProps) {
  const { share, isVertical } = use(RunContext);
  const place = `${share * 100}%` as const;
  const back = `${(isRTL || isVertical ? share : -share) * 100}%` as const;
  return (
    <PlainView
      pointerEvents="none"
      {...props}
      style={[
        isVertical
          ? { width: '100%', bottom: place, transform: [{ translateY: back }] }
          : { height: '100%', left: place, transform: [{ translateX: back }] },
        { aspectRatio: 1 },
        style,
      ]}
    />
  );
}
export const SliderThumb = styled(Thumb, [records.SliderThumb], { part: '_other' });
/** @public */
export const SliderThumbInteraction = styled(PlainView, [records.SliderThumbInteraction], { part: '_other' });
