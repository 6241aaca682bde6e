import { useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The state of pictures to swipe through. `current` changes halfway through a swipe. */
export function usePicturePages(first: number) {
  const progress = useSharedValue(first);
  const [current, setCurrent] = useState(first);
  useAnimatedReaction(
    () => Math.round(progress.get()),
    (now, before) => {
      if (now !== before) scheduleOnRN(setCurrent, now);
    },
  );
  // A car can have dozens of pictures: only those that the next swipes reach are loaded.
  return { progress, current, isNear: (index: number) => Math.abs(index - current) <= 2 };
}
