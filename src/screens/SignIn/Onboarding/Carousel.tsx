import { within } from '@sellvane/platform/swipe/pageAfterSwipe';
import { ahead, SwipePages, turnTo } from '@sellvane/platform/swipe/SwipePages';
import { Children, type ReactNode, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Events of one turn of a wheel follow one another closer than this, in milliseconds. */
const WHEEL_PAUSE = 150;

interface CarouselProps {
  /** One child a page. */
  children: ReactNode;
  height: number;
  /** The page in view, with fractions while it moves. */
  progress: SharedValue<number>;
  onProgressChange: (progress: number) => void;
}

/** The slides of the first screen. */
export function Carousel({ children, height, progress, onProgressChange }: CarouselProps) {
  useAnimatedReaction(
    () => progress.get(),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(onProgressChange, now);
    },
  );

  const lastWheel = useRef(-Infinity);
  /** To the right or to the left. */
  const turn = (side: number) =>
    turnTo(progress, within(Math.round(progress.get()) + side * ahead, Children.count(children) - 1));
  // Browsers only.
  const turning = {
    tabIndex: 0,
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    },
    onWheel: ({ deltaX, deltaY, timeStamp }: WheelEvent) => {
      const isNew = timeStamp - lastWheel.current > WHEEL_PAUSE;
      lastWheel.current = timeStamp;
      if (isNew && Math.abs(deltaX) > Math.abs(deltaY)) turn(Math.sign(deltaX));
    },
  } as ViewProps;

  return (
    <View {...turning}>
      <SwipePages testID="onboarding-carousel" progress={progress} style={{ minHeight: height }}>
        {Children.map(children, slide => (
          // A picture must not be dragged in place of its page.
          <View style={{ flexGrow: 1, pointerEvents: 'none' }}>{slide}</View>
        ))}
      </SwipePages>
    </View>
  );
}
