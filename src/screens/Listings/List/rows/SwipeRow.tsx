import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { isRTL } from '@sellvane/platform/mirror';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { tokens } from '#/components/kit';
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
  /** Only asked once the row has been off its place or had the keyboard's focus: few rows ever have. */
  renderActions: (direction: Direction) => ReactNode;
  onDragStart: () => void;
  onRelease: (isOpen: boolean) => void;
}

/** A hand that taps or clicks moves a little. */
const SLACK = 8;
/** A flick counts for as far as it would go on in this many seconds. */
const TOSS = 0.05;
const SLIDE = { duration: 200 };
/** The keyboard takes the sides in it. */
const READING_ORDER: readonly Direction[] = isRTL ? ['right', 'left'] : ['left', 'right'];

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
  const [isKeyed, setKeyed] = useState(false);
  const hasActions = isAside || isKeyed;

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

  /** The keyboard goes from the card to the actions; the row makes way for the one that it has reached. */
  const followFocus = (place: number) => () => {
    if (!isFocusByKeyboard()) return;
    setKeyed(true);
    onRelease(true);
    moveTo(place);
  };

  const begin = () => {
    setAside(true);
    onDragStart();
  };

  const pan = Gesture.Pan()
    .activeOffsetX([-SLACK, SLACK])
    // A finger that goes up or down scrolls the list.
    .failOffsetY([-2 * SLACK, 2 * SLACK])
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
        <Animated.View style={[styles.card, style]} onFocus={followFocus(0)}>
          {children}
        </Animated.View>
        {hasActions
          ? READING_ORDER.map(side => {
              const { width } = side === 'left' ? left : right;
              if (!width) return null;
              return (
                <View
                  key={side}
                  style={[styles.panel, styles[side]]}
                  onFocus={followFocus(side === 'left' ? width : -width)}
                >
                  {renderActions(side)}
                </View>
              );
            })
          : null}
      </View>
    </GestureDetector>
  );
}

// Sides of the window: the layout's own are mirrored in Arabic.
const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Above the actions, which come after it for the keyboard. They would show through a card that pales under a finger.
  card: { zIndex: 1, backgroundColor: tokens.colors.white },
  panel: { position: 'absolute', top: 0, bottom: 0 },
  left: isRTL ? { right: 0 } : { left: 0 },
  right: isRTL ? { left: 0 } : { right: 0 },
});
