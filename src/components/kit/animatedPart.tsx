/*
 * Builds views that fade and scale as an overlay opens and closes. The style record gives the
 * poses and the timing, the overlay's context says which pose to head for, and shared values carry
 * the movement into the animated style.
 */
import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import type { Motion, StyleRecord } from './record';

type Move = Omit<Motion, 'opacity'>;

/**
 * Without a transition the plain value is returned, so the change happens at once.
 */
function moveTo(value: number, move: Move | undefined) {
  if (!move) return value;
  if (move.type === 'spring') {
    // Without a mass of its own a spring would swing for seconds: the library's is four times as heavy.
    const { damping, stiffness, mass = 1 } = move as Extract<Motion, { type: 'spring' }>;
    return withSpring(value, { damping, stiffness, mass });
  }
  const { duration, delay = 0 } = move as Extract<Motion, { type: 'timing' }>;
  return withDelay(delay, withTiming(value, { duration }));
}

/** A part of an overlay that comes and goes as its record says. */
export function animatedPart(record: StyleRecord) {
  const { ':initial': initial, ':animate': animate, ':exit': exit, ':transition': transition } = record;

  return function AnimatedPart({ style, ...props }: ViewProps) {
    const { isOpen } = use(OverlayContext);
    // The first frame shows the initial pose, and the effect then moves on from there; without
    // one, the part starts fully opaque at its natural size.
    const opacity = useSharedValue(initial?.opacity ?? 1);
    const scale = useSharedValue(initial?.scale ?? 1);

    useEffect(() => {
      const pose = isOpen ? animate : exit;
      // Opacity may have a transition of its own; scale uses the general one. A property that the
      // pose leaves out stays where it is.
      if (pose?.opacity !== undefined) opacity.set(moveTo(pose.opacity, transition?.opacity ?? transition));
      if (pose?.scale !== undefined) scale.set(moveTo(pose.scale, transition));
    }, [isOpen, opacity, scale]);

    const pose = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
    return <Animated.View {...props} style={[style, pose]} />;
  };
}
