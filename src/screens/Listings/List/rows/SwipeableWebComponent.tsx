import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { isRTL } from '@sellvane/platform/mirror';
import type { SwipeHandle } from '../useSwipeControl';

interface SwipeableWebComponentProps {
  ref?: Ref<SwipeHandle>;
  children: ReactNode;
  renderLeftActions?: () => ReactNode;
  renderRightActions?: () => ReactNode;
  /** How far the row stands open. */
  leftThreshold: number;
  rightThreshold: number;
  /** A drag has begun. */
  onSwipeableOpenStartDrag: () => void;
  /** It is let go. */
  onSwipeableWillClose: () => void;
  onSwipeableWillOpen: () => void;
}

/** A shorter drag lets the row fall back. */
const RELEASE_DISTANCE = 40;
/** A hand that clicks moves the mouse a little. */
const CLICK_SLACK = 8;
const DURATION = 200;

/** The swipe row for a mouse: it slides over its actions, which stay where they are. */
export function SwipeableWebComponent({
  ref,
  children,
  renderLeftActions,
  renderRightActions,
  leftThreshold,
  rightThreshold,
  onSwipeableOpenStartDrag,
  onSwipeableWillClose,
  onSwipeableWillOpen,
}: SwipeableWebComponentProps) {
  const offset = useSharedValue(0);
  const rest = useSharedValue(0);
  const left = renderLeftActions ? leftThreshold : 0;
  const right = renderRightActions ? -rightThreshold : 0;

  const moveTo = (place: number) => {
    rest.set(place);
    offset.set(withTiming(place, { duration: DURATION }));
    if (place) onSwipeableWillOpen();
    else onSwipeableWillClose();
  };
  useImperativeHandle(ref, () => ({ close: () => moveTo(0) }));

  const release = (distance: number) => {
    if (Math.abs(distance) <= RELEASE_DISTANCE) moveTo(0);
    else if (distance > 0) moveTo(rest.get() < 0 ? 0 : left);
    else moveTo(rest.get() > 0 ? 0 : right);
  };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-CLICK_SLACK, CLICK_SLACK])
    .onStart(onSwipeableOpenStartDrag)
    .onUpdate(({ translationX }) => offset.set(Math.min(Math.max(rest.get() + translationX, right), left)))
    .onEnd(({ translationX }) => release(translationX));

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.row}>
        <View style={[styles.panel, styles.left]}>{renderLeftActions?.()}</View>
        <View style={[styles.panel, styles.right]}>{renderRightActions?.()}</View>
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
