import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useColumn } from '../../Widgets/column';

interface SlidingBarProps {
  edge: 'top' | 'bottom';
  /** How far beyond its edge it waits. */
  distance: number;
  /** How much of its way it has come; from 1 on it is in its place. */
  share: DerivedValue<number>;
  children: ReactNode;
}

/** A bar over the page that slides in from one edge. */
export function SlidingBar({ edge, distance, share, children }: SlidingBarProps) {
  const { column } = useColumn();
  const away = edge === 'top' ? -distance : distance;
  // Whoever comes to one of its buttons by keyboard sees all of it.
  const [isInUse, setInUse] = useState(false);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(isInUse ? 1 : share.get(), [0, 1], [away, 0], 'clamp') }],
  }));

  // Keyboard and screen readers pass over it while it is mostly out of sight.
  const [isAway, setAway] = useState(true);
  useAnimatedReaction(
    () => share.get() < 0.6,
    (now, before) => {
      if (now !== before) scheduleOnRN(setAway, now);
    },
  );

  return (
    <Animated.View
      style={[styles.bar, styles[edge], slide]}
      onFocus={() => setInUse(isFocusByKeyboard())}
      onBlur={() => setInUse(false)}
    >
      <View style={column} aria-hidden={isAway} {...{ inert: isAway }}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
