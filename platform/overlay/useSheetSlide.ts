import { use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OverlayContext } from './Overlay';

export const SLIDE_DURATION = 220;
/** A drag this far down, as a share of the sheet's height, or this fast, dismisses it. */
const FAR = 0.3;
const FAST = 800;
/** A finger that taps moves a little, and may do so fast. */
const TAP = 24;
/** A finger that has rested for so many milliseconds no longer flings. */
const PAUSE = 50;

const curve = { duration: SLIDE_DURATION, easing: Easing.out(Easing.cubic) };

/** Moves a sheet in from the lower edge and out again, and lets a finger drag it away. */
export function useSheetSlide(isDraggable = true) {
  const { isOpen, close } = use(OverlayContext);
  const window = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const offset = useSharedValue(window.height);

  useEffect(() => {
    if (!height) return;
    if (offset.get() > height) offset.set(height);
    offset.set(withTiming(isOpen ? 0 : height, curve));
  }, [isOpen, height, offset]);

  const drag = Gesture.Pan()
    .enabled(isDraggable)
    .activeOffsetY([-8, 8])
    .onUpdate(({ translationY }) => offset.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > height * FAR || velocityY > FAST) scheduleOnRN(close);
      else offset.set(withTiming(0, curve));
    });

  const back = () => offset.set(withTiming(0, curve));
  const finger = useRef({ identifier: '', start: 0, pageY: 0, timestamp: 0, speed: 0 });
  /** A control takes the finger before the sheet under it is asked, so these hear only of one that comes down beside them. */
  const dragBesideControls = {
    onStartShouldSetResponder: () => isDraggable,
    onResponderGrant: ({ nativeEvent: { identifier, pageY, timestamp } }: GestureResponderEvent) => {
      finger.current = { identifier, start: pageY, pageY, timestamp, speed: 0 };
    },
    onResponderMove: ({ nativeEvent: { identifier, pageY, timestamp } }: GestureResponderEvent) => {
      const { start, ...last } = finger.current;
      // Another finger's moves are told here, too.
      if (identifier !== last.identifier) return;
      const speed = (1000 * (pageY - last.pageY)) / Math.max(1, timestamp - last.timestamp);
      finger.current = { identifier, start, pageY, timestamp, speed };
      offset.set(Math.max(0, pageY - start));
    },
    onResponderRelease: ({ nativeEvent }: GestureResponderEvent) => {
      const { start, pageY, timestamp, speed } = finger.current;
      const distance = pageY - start;
      const isFlung = distance > TAP && speed > FAST && nativeEvent.timestamp - timestamp < PAUSE;
      if (distance > height * FAR || isFlung) close();
      else back();
    },
    onResponderTerminate: back,
  };

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const dim = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, height || 1], [1, 0], 'clamp'),
  }));
  const onLayout = (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height);

  return { drag, dragBesideControls, slide, dim, onLayout };
}
