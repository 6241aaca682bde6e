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

const GUARD = 'finger-guard';

let finger: { x: number; y: number; pressed?: Element } | undefined;

interface Guard {
  area: ViewStyle;
  onTap?: () => void;
}

let guard: Guard | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = createListeners();
const getGuard = () => guard;

function setGuard(next: Guard | undefined) {
  stopTime();
  guard = next;
  listeners.notify();
}

/** For the root view of each window: keeps in mind where a finger came down last, and on what. */
export const followFinger = {
  onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    finger = { x: pageX, y: pageY, pressed: elementAt(pageX, pageY) };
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
  const start = isRTL ? Dimensions.get('window').width - finger.x : finger.x;
  const area = { left: start - REACH, top: finger.y - REACH, width: 2 * REACH, height: 2 * REACH };
  setGuard({ area });
}

/**
 * The same for what may come up anywhere, such as a chart: only if it has come under the finger. In a browser, the guard
 * would take the tap from a button that is being pressed.
 */
export function guardFingerIfCovered() {
  if (finger?.pressed && finger.pressed === elementAt(finger.x, finger.y)) return;
  guardFinger();
}

/** What is drawn there, below the guard. Only a browser can tell. */
function elementAt(x: number, y: number) {
  if (!isDrawnByBrowser) return undefined;
  const element = document.elementsFromPoint(x, y).find(each => !each.matches(`[data-testid=${GUARD}]`));
  // A button may draw its inside anew while it is pressed.
  return element?.closest('[tabindex="0"]') ?? element;
}

/**
 * Call it instead when somebody was typing. The keyboard goes, and the next taps were meant for its keys: none counts
 * until the fingers have paused.
 */
export const guardTyping = () => setGuard({ area: StyleSheet.absoluteFill, onTap: guardTyping });

let isFingerDown = false;

/** Counts from when the guard is drawn: a slow phone takes its time, and hears of the second tap only then. */
function startTime() {
  if (isFingerDown) return;
  timer ??= setTimeout(() => setGuard(undefined), TIME);
}

function stopTime() {
  clearTimeout(timer);
  timer = undefined;
}

if (isDrawnByBrowser) {
  // After a long press, a browser may take the finger's leaving for a tap on what has come under it.
  const follow = (isDown: boolean) => (event: PointerEvent) => {
    // A mouse taps only what it has pressed. The menu that its right button opens keeps the release to itself.
    if (event.pointerType === 'mouse') return;
    isFingerDown = isDown;
    if (guard) startTime();
  };
  addEventListener('pointerdown', follow(true), true);
  for (const end of ['pointerup', 'pointercancel'] as const) addEventListener(end, follow(false), true);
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
      testID={GUARD}
      style={[styles.guard, current.area]}
      onStartShouldSetResponder={() => true}
      // A browser gives a tap to what lies there as the finger leaves, so the guard stays until then.
      onResponderGrant={current.onTap ?? stopTime}
      onResponderRelease={startTime}
      onResponderTerminate={startTime}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would mark the nearest word with the second click.
  guard: { position: 'absolute', zIndex: 1001, userSelect: 'none' },
});
