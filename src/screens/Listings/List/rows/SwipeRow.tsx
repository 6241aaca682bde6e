import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isRTL } from '@sellvane/platform/mirror';
import type { SwipeHandle } from '../useSwipeControl';

/** A side of the window: it is not mirrored in Arabic. */
export type Direction = 'left' | 'right';

export interface Side {
  /** Of its actions; 0 where there are none. */
  width: number;
  /** A shorter drag lets the row fall back. */
  threshold: number;
}

interface SwipeRowProps extends Record<Direction, Side> {
  ref?: Ref<SwipeHandle>;
  children: ReactNode;
  /** Only asked while the row is off its place: few rows ever are. */
  renderActions: (direction: Direction) => ReactNode;
  onDragStart: () => void;
  onRelease: (isOpen: boolean) => void;
}

/** A hand that taps or clicks moves a little. */
const SLACK = 8;
/** A flick counts for as far as it would go on in this many seconds. */
const TOSS = 0.05;
const SLIDE = { duration: 200 };

/**
 * A row that slides over its actions. The gesture library has one too, but its right panel spans the whole row and
 * takes the presses that are meant for the left one.
 */
export function SwipeRow({
  ref,
  left,
  right,
  children,
  renderActions,
  onDragStart,
  onRelease,
}: SwipeRowProps) {
  const offset = useSharedValue(0);
  const rest = useSharedValue(0);
  const [isAside, setAside] = useState(false);

  const moveTo = (place: number) => {
    'worklet';
    rest.set(place);
    offset.set(
      withTiming(place, SLIDE, hasArrived => {
        if (hasArrived && place === 0) scheduleOnRN(setAside, false);
      }),
    );
  };
  // One handle for the row's whole life: the list tells rows apart by it.
  const [handle] = useState(() => ({ close: () => moveTo(0) }));
  useImperativeHandle(ref, () => handle, [handle]);

  const begin = () => {
    setAside(true);
    onDragStart();
  };

  const pan = Gesture.Pan()
    .activeOffsetX([-SLACK, SLACK])
    .onStart(() => scheduleOnRN(begin))
    .onUpdate(({ translationX }) =>
      offset.set(Math.min(Math.max(rest.get() + translationX, -right.width), left.width)),
    )
    .onEnd(({ translationX, velocityX }) => {
      const distance = translationX + velocityX * TOSS;
      const opensLeft = distance > left.threshold && rest.get() >= 0;
      const opensRight = distance < -right.threshold && rest.get() <= 0;
      const place = opensLeft ? left.width : opensRight ? -right.width : 0;
      moveTo(place);
      scheduleOnRN(onRelease, place !== 0);
    });

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View collapsable={false} style={styles.row}>
        {isAside && left.width > 0 ? (
          <View style={[styles.panel, styles.left]}>{renderActions('left')}</View>
        ) : null}
        {isAside && right.width > 0 ? (
          <View style={[styles.panel, styles.right]}>{renderActions('right')}</View>
        ) : null}
        <Animated.View style={style}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

// Sides of the window: the layout's own are mirrored in Arabic.
const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, bottom: 0 },
  left: isRTL ? { right: 0 } : { left: 0 },
  right: isRTL ? { left: 0 } : { right: 0 },
});
