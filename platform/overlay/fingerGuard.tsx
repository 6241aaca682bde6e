import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { Dimensions, type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { createListeners } from '../createListeners';
import { isDrawnByBrowser } from '../device';
import { isRTL } from '../mirror';
import { useTopLayer } from './layers';

/** The second tap of a double tap comes within this time, in milliseconds, … */
const TIME = 400;
/** … and lands within this distance of the first. */
const REACH = 48;

let finger: { start: number; top: number } | undefined;

interface Guard {
  area: ViewStyle;
  onTap?: () => void;
}

let guard: Guard | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = createListeners();
const getGuard = () => guard;

function setGuard(next: Guard | undefined) {
  clearTimeout(timer);
  timer = undefined;
  guard = next;
  listeners.notify();
}

/** For the root view of each window: keeps in mind where a finger came down last. */
export const followFinger = {
  onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    finger = { start: isRTL ? Dimensions.get('window').width - pageX : pageX, top: pageY };
    return false;
  },
};

/**
 * Call it when something new has come under the finger. A second tap was meant for what was there before, so for a
 * moment that place takes none; everywhere else the new thing can be tapped at once.
 */
export function guardFinger() {
  // What guards everything still does.
  if (!finger || guard?.onTap) return;
  const area = { left: finger.start - REACH, top: finger.top - REACH, width: 2 * REACH, height: 2 * REACH };
  if (press) press.guard = { area };
  else setGuard({ area });
}

/**
 * Call it instead when somebody was typing. The keyboard goes, and the next taps were meant for its keys: none counts
 * until the fingers have paused.
 */
export const guardTyping = () => setGuard({ area: StyleSheet.absoluteFill, onTap: guardTyping });

/** Counts from when the guard is drawn: a slow phone takes its time, and hears of the second tap only then. */
function startTime() {
  timer ??= setTimeout(() => setGuard(undefined), TIME);
}

/**
 * In a browser, a tap goes to what lies under the finger as it leaves. So a guard that is wanted meanwhile waits for that
 * moment, and comes only if something else lies there by then: earlier, it would take the tap from a button because of
 * news elsewhere. One that was there already comes back if the finger has outstayed it.
 */
let press: { start: PointerEvent; guard?: Guard } | undefined;

if (isDrawnByBrowser) {
  const begin = (start: PointerEvent) => {
    // The menu of the right button keeps the release to itself.
    press = start.button === 0 ? { start, guard } : undefined;
  };
  const end = ({ type }: PointerEvent) => {
    if (!press) return;
    const { start, guard: wanted } = press;
    press = undefined;
    const isStillThere = document.elementFromPoint(start.clientX, start.clientY) === start.target;
    if (wanted && !(isStillThere && type === 'pointerup')) setGuard(wanted);
  };
  addEventListener('pointerdown', begin, true);
  addEventListener('pointerup', end, true);
  addEventListener('pointercancel', end, true);
}

/** The same for a part of an open screen or sheet: each time that it shows something else. */
export const useFingerGuard = (shown?: unknown) => useLayoutEffect(guardFinger, [shown]);

/** What takes the second tap, while this layer is the topmost. It must be drawn last. */
export function FingerGuard({ layer }: { layer: number }) {
  const isOnTop = useTopLayer() === layer;
  const current = useSyncExternalStore(listeners.subscribe, getGuard, getGuard);
  const isShown = isOnTop && current !== undefined;
  useEffect(() => {
    if (isShown) startTime();
  }, [isShown, current]);

  if (!isShown) return null;
  return (
    <View
      testID="finger-guard"
      style={[styles.guard, current.area]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={current.onTap}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would mark the nearest word with the second click.
  guard: { position: 'absolute', zIndex: 1001, userSelect: 'none' },
});
