import { type ReactElement, useRef } from 'react';
import type { Insets } from 'react-native';
import { Gesture, GestureDetector, type GestureTouchEvent } from 'react-native-gesture-handler';
import { isDrawnByBrowser } from '../device';

/** A finger that moves less than this has only touched. */
const TOUCH = 6;
/** One that goes this far across the slider first scrolls the page. Browsers see to that themselves. */
const ACROSS = 12;

export interface ThumbDragProps {
  isFixed?: boolean;
  isVertical?: boolean;
  hitSlop?: Insets | number;
  /** A finger that came down at this place in the slider has begun to drag. */
  onStart: (place: number) => void;
  /** How far it has gone by now. */
  onMove: (way: number) => void;
  onEnd: (way: number) => void;
  /** The system took the finger, or in a browser the page, which it turned out to scroll. */
  onCancel: () => void;
  /** The slider. */
  children: ReactElement;
}

/** Once a finger drags along a slider, it may go anywhere: the page no longer scrolls under it. */
export function ThumbDrag({
  isFixed,
  isVertical,
  hitSlop,
  onStart,
  onMove,
  onEnd,
  onCancel,
  children,
}: ThumbDragProps) {
  const finger = useRef({ id: 0, place: 0, start: 0, way: 0, isDragging: false });

  const follow = ({ changedTouches }: GestureTouchEvent) => {
    // Another finger may rest on the slider, and tremble.
    const touch = changedTouches.find(({ id }) => id === finger.current.id);
    if (!touch) return;
    finger.current.way = (isVertical ? touch.absoluteY : touch.absoluteX) - finger.current.start;
    if (finger.current.isDragging) onMove(finger.current.way);
  };

  const drag = Gesture.Pan()
    .withTestId('thumb-drag')
    .runOnJS(true)
    .enabled(!isFixed)
    .hitSlop(hitSlop)
    .onTouchesDown(({ changedTouches, numberOfTouches }) => {
      const [touch] = changedTouches;
      if (!touch || changedTouches.length < numberOfTouches) return;
      const { id, x, y, absoluteX, absoluteY } = touch;
      const [place, start] = isVertical ? [y, absoluteY] : [x, absoluteX];
      finger.current = { id, place, start, way: 0, isDragging: false };
    })
    .onTouchesMove(follow)
    .onTouchesUp(follow)
    .onStart(() => {
      finger.current.isDragging = true;
      onStart(finger.current.place);
      onMove(finger.current.way);
    })
    // An iPhone tells of no other end when a call or the system takes the finger.
    .onFinalize((_, isDone) => {
      if (!finger.current.isDragging) return;
      finger.current.isDragging = false;
      if (isDone) onEnd(finger.current.way);
      else onCancel();
    });

  drag[isVertical ? 'activeOffsetY' : 'activeOffsetX']([-TOUCH, TOUCH]);
  if (!isDrawnByBrowser) drag[isVertical ? 'failOffsetX' : 'failOffsetY']([-ACROSS, ACROSS]);

  return (
    <GestureDetector gesture={drag} touchAction={isVertical ? 'pan-x' : 'pan-y'}>
      {children}
    </GestureDetector>
  );
}
