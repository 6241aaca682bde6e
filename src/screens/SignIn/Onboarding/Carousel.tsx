import { Children, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isRTL } from '@sellvane/platform/mirror';
import { useWindowSizes } from '#/core/palette';
import { pageAfterSwipe, within } from './paging';

const settle = { duration: 260, easing: Easing.out(Easing.cubic) };

/** Which way the next page lies. */
const ahead = isRTL ? -1 : 1;

interface CarouselProps {
  /** One child a page. */
  children: ReactNode;
  height: number;
  /** The page in view, with fractions while it moves. Kept up to date on every frame. */
  progress: SharedValue<number>;
  onProgressChange: (progress: number) => void;
}

/** Pages side by side that follow the finger, or the mouse, and come to rest on one of them. */
export function Carousel({ children, height, progress, onProgressChange }: CarouselProps) {
  const window = useWindowSizes();
  const [width, setWidth] = useState(window.width);
  const touch = useSharedValue(0);
  const start = useSharedValue(0);
  const last = Children.count(children) - 1;

  const positionUnder = (finger: number) => {
    'worklet';
    return within(start.get() - (ahead * (finger - touch.get())) / width, last);
  };

  const swipe = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .failOffsetY([-16, 16])
    .onBegin(({ absoluteX }) => touch.set(absoluteX))
    .onStart(() => start.set(progress.get()))
    .onUpdate(({ absoluteX }) => progress.set(positionUnder(absoluteX)))
    .onEnd(({ absoluteX, velocityX }) => {
      const speed = (-ahead * velocityX) / width;
      const page = pageAfterSwipe(start.get(), positionUnder(absoluteX), speed, last);
      progress.set(withTiming(page, settle));
    });

  useAnimatedReaction(
    () => progress.get(),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(onProgressChange, now);
    },
  );

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: -ahead * progress.get() * width }],
  }));

  return (
    // The page around it still scrolls up and down.
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        testID="onboarding-carousel"
        style={{ minHeight: height, overflow: 'hidden' }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Animated.View style={[{ flexDirection: 'row', flexGrow: 1 }, slide]}>
          {Children.map(children, page => (
            // A picture must not be dragged in place of its page.
            <View style={{ width, pointerEvents: 'none' }}>{page}</View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
