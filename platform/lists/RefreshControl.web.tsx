import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** How far a finger pulls before letting go refreshes. */
const THRESHOLD = 72;
/** A mouse that has moved less than this is still clicking. */
const CLICK_SLACK = 8;

interface Props extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'enabled' | 'tintColor'> {
  /** Both given by the scroll view that it belongs to. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Browsers draw none: this one follows a finger or a mouse that pulls the content beyond its top. */
export function RefreshControl({ refreshing, onRefresh, enabled = true, tintColor, style, children }: Props) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);

  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= THRESHOLD && !refreshing) onRefresh?.();
  });
  useEffect(() => {
    if (enabled)
      return followPulls(frame.current as unknown as HTMLElement, setPulled, distance => release(distance));
  }, [enabled]);

  // The spinner lags behind the finger, as if the page held it back.
  const place = refreshing ? THRESHOLD * 0.75 : Math.min(pulled / 2, THRESHOLD);
  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      {place > 0 ? (
        // Only a finger or a mouse can pull it, so a screen reader need not know of it.
        <View
          aria-hidden
          testID="refresh-indicator"
          style={[styles.indicator, { transform: [{ translateY: place }] }]}
        >
          <ActivityIndicator size="small" color={tintColor ?? 'grey'} />
        </View>
      ) : null}
    </View>
  );
}

/** Tells how far the content of `frame` is pulled down from its top. Returns the function that ends it. */
function followPulls(
  frame: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  let start: Touch | MouseEvent | undefined;
  let distance = 0;
  let wasDragged = false;

  const grab = (point: Touch | MouseEvent | undefined) => {
    start = frame.firstElementChild?.scrollTop ? undefined : point;
    distance = 0;
    wasDragged = false;
  };
  const pull = (point: Touch | MouseEvent | undefined) => {
    if (!start || !point) return;
    const down = point.pageY - start.pageY;
    // A swipe to the side is a row's own affair.
    distance = down > Math.abs(point.pageX - start.pageX) ? down : 0;
    wasDragged ||= distance > CLICK_SLACK;
    if (wasDragged) getSelection()?.removeAllRanges();
    onPull(distance);
  };
  const release = () => {
    if (start) onRelease(distance);
    start = undefined;
  };

  const listening = new AbortController();
  const options = { capture: true, passive: true, signal: listening.signal };
  const followFinger = (event: TouchEvent) => pull(event.touches[0]);
  frame.addEventListener(
    'touchstart',
    event => {
      grab(event.touches[0]);
      // A finger reports to what it came down on, even when that has left the page: a placeholder, say.
      const touched = event.target as HTMLElement;
      touched.addEventListener('touchmove', followFinger, options);
      touched.addEventListener('touchend', release, options);
      touched.addEventListener('touchcancel', release, options);
    },
    options,
  );
  frame.addEventListener('mousedown', event => grab(event.button === 0 ? event : undefined), options);
  window.addEventListener('mousemove', pull, options);
  window.addEventListener('mouseup', release, options);
  // A mouse that lets go clicks what it has grabbed, and a picture would be dragged off by itself.
  frame.addEventListener(
    'click',
    event => {
      if (wasDragged && event.detail > 0) event.stopPropagation();
    },
    options,
  );
  frame.addEventListener('dragstart', event => event.preventDefault(), { signal: listening.signal });
  return () => listening.abort();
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
