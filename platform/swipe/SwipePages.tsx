import { Children, type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isDrawnByBrowser } from '../device';
import { isRTL } from '../mirror';
import { Aside } from './Aside';
import { pageAfterSwipe, within } from './pageAfterSwipe';
import { swallowClick } from './swallowClick';

const settle = { duration: 260, easing: Easing.out(Easing.cubic) };

/** In a wide window the hand moves no further than across a phone. */
const WIDEST_SWIPE = 400;

/** Events of one turn of a wheel follow one another closer than this, in milliseconds. */
const WHEEL_PAUSE = 150;

/** Which way the next page lies. */
export const ahead = isRTL ? -1 : 1;

/** Slides to a page, as a press on its tab does. */
export function turnTo(progress: SharedValue<number>, page: number) {
  'worklet';
  progress.set(withTiming(page, settle));
}

interface SwipePagesProps {
  /** One child a page. */
  children: ReactNode;
  /** The page in view, with fractions while it moves. Kept up to date on every frame. */
  progress: SharedValue<number>;
  /** The chosen page. When it is given, the keyboard and screen readers pass over the others. */
  page?: number;
  /** The finger has let go, and this page slides into its place. */
  onSettle?: (page: number) => void;
  /** False leaves the turning to the tabs. */
  isSwipeable?: boolean;
  /** Arrow keys, a trackpad and a wheel turn slides too. Tabs have their bar for that. */
  isSlideshow?: boolean;
  /** For slides that fill the screen: Escape leaves them, the keyboard is theirs at once, and so is the wheel. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Pages side by side that follow the finger, or the mouse, and come to rest on one of them. */
export function SwipePages({
  children,
  progress,
  page,
  onSettle,
  isSwipeable = true,
  isSlideshow,
  onEscape,
  style,
  testID,
}: SwipePagesProps) {
  const width = useSharedValue(1);
  const touch = useSharedValue(0);
  const start = useSharedValue(0);
  const count = Children.count(children) || 1;
  const last = count - 1;

  const frame = useRef<View>(null);
  const fillsScreen = onEscape !== undefined;
  useEffect(() => {
    if (fillsScreen && isDrawnByBrowser) frame.current?.focus();
  }, [fillsScreen]);

  const turn = (by: number) => {
    if (isSwipeable) turnTo(progress, within(Math.round(progress.get()) + by, last));
  };
  const lastWheel = useRef(-Infinity);
  const turning = {
    tabIndex: 0,
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === 'Escape') onEscape?.();
      if (key !== 'ArrowRight' && key !== 'ArrowLeft') return;
      // What has the focus may be on the page that leaves.
      frame.current?.focus();
      turn(key === 'ArrowRight' ? ahead : -ahead);
    },
    onWheel: ({ deltaX, deltaY, timeStamp }: WheelEvent) => {
      const isNew = timeStamp - lastWheel.current > WHEEL_PAUSE;
      lastWheel.current = timeStamp;
      if (!isNew) return;
      if (Math.abs(deltaX) > Math.abs(deltaY)) turn(Math.sign(deltaX) * ahead);
      else if (fillsScreen) turn(Math.sign(deltaY));
    },
  } as ViewProps;

  const positionUnder = (finger: number, page: number) => {
    'worklet';
    return within(start.get() - (ahead * (finger - touch.get())) / page, last);
  };

  const swipe = Gesture.Pan()
    .enabled(isSwipeable)
    // Two fingers mean to zoom.
    .maxPointers(1)
    .activeOffsetX([-8, 8])
    .failOffsetY([-16, 16])
    .onBegin(({ absoluteX }) => touch.set(absoluteX))
    .onStart(() => start.set(progress.get()))
    .onUpdate(({ absoluteX }) => progress.set(positionUnder(absoluteX, width.get())))
    .onEnd(({ absoluteX, velocityX }) => {
      const page = Math.min(width.get(), WIDEST_SWIPE);
      const speed = (-ahead * velocityX) / page;
      const next = pageAfterSwipe(start.get(), positionUnder(absoluteX, page), speed, last);
      turnTo(progress, next);
      scheduleOnRN(swallowClick);
      if (onSettle) scheduleOnRN(onSettle, next);
    });

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-ahead * progress.get() * 100) / count}%` }],
  }));

  return (
    // What lies around it, or in it, still scrolls up and down.
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        ref={frame}
        testID={testID}
        {...(isSlideshow && isDrawnByBrowser && turning)}
        style={[styles.frame, style]}
        // A hidden screen has no width.
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width || width.get())}
      >
        {/* As wide as all its pages: Android lets a finger scroll only what lies within its parent. */}
        <Animated.View style={[styles.row, { width: `${count * 100}%` }, slide]}>
          {Children.map(children, (child, index) => {
            const isAside = page !== undefined && page !== index;
            return (
              <View style={styles.page} aria-hidden={isAside} {...{ inert: isAside }}>
                <Aside value={isAside}>{child}</Aside>
              </View>
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
  page: { flex: 1 },
});
