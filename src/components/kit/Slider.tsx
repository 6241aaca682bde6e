/*
 * Draws a slider with one thumb and turns drags, taps, keys and screen reader actions into stepped
 * values. Slider works out the current value and its share of the range, from 0 to 1, and hands
 * that share through a context to the track, the filled part and the thumb, which place themselves
 * by it. ThumbDrag reports drags as a distance from where they began, while the frame's responder
 * handlers deal with taps. Every way of changing the value ends in the same function, which
 * reports the final value.
 */
import { isRTL } from '@sellvane/platform/mirror';
import { sliderKeys } from '@sellvane/platform/slider/sliderKeys';
import { ThumbDrag } from '@sellvane/platform/slider/ThumbDrag';
import { runOf, shareAt } from '@sellvane/platform/slider/thumbScale';
import { createContext, use, useRef, useState } from 'react';
import { type AccessibilityActionEvent, View as PlainView, type ViewProps } from 'react-native';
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
  // Measured in onLayout, along and across the slider. It is a ref because the handlers alone read
  // it, and a new size needs no redraw.
  const size = useRef({ length: 1, thickness: 0 });
  // The share from which the running drag counts its distance.
  const grabbed = useRef(0);
  // The share of a touch beside the thumb, kept until its release; undefined means there is no tap
  // to carry out.
  const tapped = useRef<number>(undefined);

  // A drag wins over the value prop, and that wins over the slider's own state. If a caller passes
  // value but ignores onChange, the thumb returns to that value once the drag is over.
  const current = dragged ?? value ?? ownValue;
  // A range without width gives 0 instead of a division by zero. A value outside the range is held
  // at its end: 120 between 0 and 100 gives 1.
  const share =
    maxValue > minValue ? Math.min(Math.max((current - minValue) / (maxValue - minValue), 0), 1) : 0;
  const isFixed = props.isDisabled || isReadOnly;

  // Steps count from minValue, not from zero: with a minimum of 5 and a step of 10, 32 becomes 35.
  // The limits are applied after rounding, so a maximum off the grid can still be reached: with a
  // maximum of 100, raw 100 rounds to 105 and is cut back to 100.
  const toStep = (raw: number) => {
    const stepped = minValue + Math.round((raw - minValue) / step) * step;
    return Math.min(Math.max(stepped, minValue), maxValue);
  };
  // Upright sliders grow upwards and right-to-left ones leftwards, both against the direction in
  // which distances are counted.
  const isReversed = isVertical || isRTL;
  // Adds the distance moved, as a part of the run, to a starting share. On a run of 200 from 0 to
  // 100, starting at 0.25, a way of 50 gives 0.5 and so 50; reversed, it gives 0.
  const valueAt = (from: number, way = 0) => {
    const forward = (isReversed ? -way : way) / runOf(size.current);
    return toStep(minValue + (from + forward) * (maxValue - minValue));
  };
  /** A touch beside the thumb moves it there. On the thumb, only a drag moves it. */
  const shareBeside = (place: number) => {
    const fromStart = shareAt(place, size.current);
    const touched = isReversed ? 1 - fromStart : fromStart;
    // The thumb is as wide as the slider is thick, so half the thickness is its reach on either
    // side. With a run of 200, a thickness of 20 and the thumb at 0.5, a touch at 0.54 is 8 away
    // and on it, one at 0.56 is 12 away and beside it.
    const isOnThumb = Math.abs(touched - share) * runOf(size.current) <= size.current.thickness / 2;
    return isOnThumb ? undefined : touched;
  };
  const change = (next: number) => {
    setOwnValue(next);
    // Moves within the same step stay silent.
    if (next !== current) onChange?.(next);
  };
  // Stores the value before the drag is cleared, so that a slider without a value prop stays where
  // it was let go. onChangeEnd is called even if the value did not change.
  const end = (next: number) => {
    change(next);
    setDragged(null);
    onChangeEnd?.(next);
  };
  const stepBy = (steps: number) => end(toStep(current + steps * stride));

  return (
    <RunContext value={{ share, isVertical }}>
      <ThumbDrag
        // Switched off under a finger, an iPhone would go on counting that one.
        isFixed={isFixed && dragged === null}
        isVertical={isVertical}
        hitSlop={props.hitSlop ?? undefined}
        onStart={place => {
          // Touched on the thumb, the drag starts from the present share, so the thumb does not
          // jump to the finger's centre.
          grabbed.current = shareBeside(place) ?? share;
          // A browser would tell of a tap, too.
          tapped.current = undefined;
        }}
        onMove={way => {
          const next = valueAt(grabbed.current, way);
          setDragged(next);
          change(next);
        }}
        onEnd={way => end(valueAt(grabbed.current, way))}
        onCancel={() => setDragged(null)}
      >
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
          onResponderGrant={({ nativeEvent: { locationX, locationY } }) => {
            tapped.current = shareBeside(isVertical ? locationY : locationX);
          }}
          onResponderRelease={() => {
            // Compared with undefined, because a tap at share 0 is a real one.
            if (tapped.current !== undefined) end(valueAt(tapped.current));
          }}
        />
      </ThumbDrag>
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
  // An upright fill is pushed to the bottom by its automatic top margin and so grows upwards.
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
  // Shifts the thumb back by the same share of its own size. On a length of 200 with a thumb of
  // 20, share 0.5 puts its edge at 100 and moves it back 10; share 1 puts it at 200 and moves it
  // back 20, flush with the end.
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
