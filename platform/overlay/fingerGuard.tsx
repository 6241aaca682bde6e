import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { Dimensions, StyleSheet, type ViewStyle } from 'react-native';
import { createListeners } from '../createListeners';
import { isRTL } from '../mirror';
import { TIME_TO_TAP } from './aimedAt';
import { afterTap, isAskedFor, lastPress } from './finger';
import { useTopLayer } from './layers';
import { TapShield } from './TapShield';

/** "Back" lies under "Back", and whoever goes back twice presses again soon after the first time. */
const TIME_TO_GO_BACK = 150;
/** The second tap of a double one lands within this distance of the first. */
const REACH = 48;
/** Who types on a phone is later to notice that the keyboard has gone. */
const TIME_TO_TYPE = 1000;

interface Guard {
  area: ViewStyle;
  /** How many milliseconds it stays once it is drawn. */
  time: number;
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

const guardAll = (time: number) => setGuard({ area: StyleSheet.absoluteFill, time });

/**
 * Call it when a press has brought something up under the finger. A second tap was meant for what was there before, so for
 * a moment that place takes none; everywhere else the new thing can be tapped at once.
 */
export function guardFinger() {
  const press = lastPress();
  if (!press) return;
  // What guards everything does so for this as well.
  if (guard?.area === StyleSheet.absoluteFill) return setGuard({ ...guard });
  const start = isRTL ? Dimensions.get('window').width - press.x : press.x;
  const area = { left: start - REACH, top: press.y - REACH, width: 2 * REACH, height: 2 * REACH };
  setGuard({ area, time: press.isBack ? TIME_TO_GO_BACK : TIME_TO_TAP });
}

/**
 * Call it when the whole window shows something else. If nobody has asked for that, a finger may be on its way to what was
 * there before, wherever that was.
 */
export function guardNews() {
  if (isAskedFor()) guardFinger();
  else guardAll(TIME_TO_TAP);
}

/** Call it instead when somebody was typing: the keyboard goes, and the next taps were meant for its keys. */
export const guardTyping = () => guardAll(TIME_TO_TYPE);

/** No tap lengthens it. */
function startTime({ time }: Guard) {
  timer ??= setTimeout(() => {
    const ending = guard;
    afterTap(() => {
      if (guard === ending) setGuard(undefined);
    });
  }, time);
}

/**
 * For what comes in the place of a spinner, such as a price: nobody aims at that, but a second tap may still follow the one
 * that has asked for it.
 */
export const useFingerGuard = (shown?: unknown) => useLayoutEffect(guardFinger, [shown]);

/** What takes those taps, while this layer is the topmost. It must be drawn last. */
export function FingerGuard({ layer }: { layer: number }) {
  const isOnTop = useTopLayer() === layer;
  const current = useSyncExternalStore(listeners.subscribe, getGuard, getGuard);
  useEffect(() => {
    if (isOnTop && current) startTime(current);
  }, [isOnTop, current]);

  return isOnTop && current ? <TapShield style={current.area} /> : null;
}
