import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isRTL } from '../mirror';
import { Aside } from './Aside';
import { pageAfterSwipe, within } from './pageAfterSwipe';
import { swallowClick } from './swallowClick';

const settle = { duration: 260, easing: Easing.out(Easing.cubic) };

/** In a wide window the hand moves no further than across a phone. */
const WIDEST_SWIPE = 400;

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
  style,
  testID,
}: SwipePagesProps) {
  const width = useSharedValue(1);
  const touch = useSharedValue(0);
  const start = useSharedValue(0);
  const last = Children.count(children) - 1;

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
    transform: [{ translateX: `${-ahead * progress.get() * 100}%` }],
  }));

  return (
    // What lies around it, or in it, still scrolls up and down.
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        testID={testID}
        style={[styles.frame, style]}
        // A hidden screen has no width.
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width || width.get())}
      >
        <Animated.View style={[styles.row, slide]}>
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
  page: { width: '100%' },
});
