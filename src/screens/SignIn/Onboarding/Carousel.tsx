import { SwipePages } from '@sellvane/platform/swipe/SwipePages';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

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

  return (
    <SwipePages testID="onboarding-carousel" progress={progress} style={{ minHeight: height }}>
      {Children.map(children, slide => (
        // A picture must not be dragged in place of its page.
        <View style={{ flexGrow: 1, pointerEvents: 'none' }}>{slide}</View>
      ))}
    </SwipePages>
  );
}
