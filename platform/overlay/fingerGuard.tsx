import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { Dimensions, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { createListeners } from '../createListeners';
import { isRTL } from '../mirror';
import { useTopLayer } from './layers';

/** The second tap of a double tap comes within this time, in milliseconds, … */
const TIME = 400;
/** … and lands within this distance of the first. */
const REACH = 48;

interface Place {
  start: number;
  top: number;
}

let finger: Place | undefined;
let guarded: Place | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = createListeners();
const getGuarded = () => guarded;

function setGuarded(place: Place | undefined) {
  guarded = place;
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
  if (!finger) return;
  clearTimeout(timer);
  timer = undefined;
  setGuarded({ ...finger });
}

/** Counts from when the guard is drawn: a slow phone takes its time, and hears of the second tap only then. */
function startTime() {
  timer ??= setTimeout(() => setGuarded(undefined), TIME);
}

/** The same for a part of an open screen or sheet: each time that it shows something else. */
export const useFingerGuard = (shown?: unknown) => useLayoutEffect(guardFinger, [shown]);

/** What takes the second tap, while this layer is the topmost. It must be drawn last. */
export function FingerGuard({ layer }: { layer: number }) {
  const isOnTop = useTopLayer() === layer;
  const place = useSyncExternalStore(listeners.subscribe, getGuarded, getGuarded);
  const isShown = isOnTop && place !== undefined;
  useEffect(() => {
    if (isShown) startTime();
  }, [isShown, place]);

  if (!isShown) return null;
  return (
    <View
      testID="finger-guard"
      style={[styles.guard, { left: place.start - REACH, top: place.top - REACH }]}
      onStartShouldSetResponder={() => true}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would mark the nearest word with the second click.
  guard: { position: 'absolute', zIndex: 1001, width: 2 * REACH, height: 2 * REACH, userSelect: 'none' },
});
