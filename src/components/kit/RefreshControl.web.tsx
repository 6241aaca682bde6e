import { type ReactNode, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Spinner } from './Spinner';

/** How far a finger pulls before letting go refreshes. */
const THRESHOLD = 72;

// The browser's own way of refreshing would load the whole app again.
document.documentElement.style.overscrollBehaviorY = 'contain';

interface Props extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'enabled'> {
  /** Both given by the scroll view that it belongs to. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Browsers draw none: this one follows a finger that pulls the content beyond its top. */
export function RefreshControl({ refreshing, onRefresh, enabled = true, style, children }: Props) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const grab = (event: GestureResponderEvent) => {
    const scroller = (event.currentTarget as unknown as HTMLElement).firstElementChild;
    start.current = enabled && !scroller?.scrollTop ? event.nativeEvent.touches[0]?.pageY : undefined;
  };
  const pull = (event: GestureResponderEvent) => {
    const finger = event.nativeEvent.touches[0];
    // The spinner lags behind the finger, as if the page held it back.
    if (finger && start.current !== undefined) setPulled(Math.max(0, (finger.pageY - start.current) / 2));
  };
  const release = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled * 2 >= THRESHOLD) onRefresh?.();
  };

  const place = refreshing ? THRESHOLD / 2 : Math.min(pulled, THRESHOLD);
  return (
    <View style={[style, styles.frame]} onTouchStart={grab} onTouchMove={pull} onTouchEnd={release}>
      {children}
      {place > 0 ? (
        <View style={[styles.indicator, { transform: [{ translateY: place }] }]}>
          <Spinner size="small" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    top: -36,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});
