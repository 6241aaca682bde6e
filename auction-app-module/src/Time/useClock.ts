import { useSyncExternalStore } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let appState: NativeEventSubscription;
let lastTick = 0;

/**
 * The phone's clock may be wrong, and jumps when it is put right. `performance.now()` never jumps, but on Android and in
 * some browsers it stands still while the device sleeps. This is how far the first is ahead of the second.
 */
const readLead = () => Date.now() - performance.now();

/** A smaller difference is the time that the database's answer took, not a fault of the phone's clock. */
const LEAST_OFFSET = 5000;
/** How far the back office's clock is ahead of the phone's, and the phone's lead when that was told. */
let offset = 0;
let toldLead = readLead();
/** How far the back office's clock is ahead of the one that never jumps. */
let start = toldLead;

const readTime = () => performance.now() + start;
const readSeconds = () => Math.floor(readTime() / 1000);

/** Takes so many milliseconds that the back office's clock is ahead of the phone's, which may be minutes off. */
export function correctClock(ahead: number) {
  offset = Math.abs(ahead) < LEAST_OFFSET ? 0 : ahead;
  toldLead = readLead();
  start = toldLead + offset;
  if (listeners.size) tick();
}

/** The phone's clock was put right, or the device has slept: only the database knows the time for certain. */
export const isTimeUncertain = () => Math.abs(readLead() - toldLead) > LEAST_OFFSET;

/** It ticks at the turn of each second, so that all countdowns move together, and only while one is there. */
function tick() {
  clearTimeout(timer);
  lastTick = readSeconds();
  timer = setTimeout(tick, 1000 - (readTime() % 1000));
  for (const tell of listeners) tell();
}

function follow(listener: () => void) {
  if (!listeners.size) {
    start = readLead() + offset;
    appState = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      // Until the database tells the time, whatever the phone's clock has gained in the background counts as sleep.
      start = Math.max(start, readLead() + offset);
      tick();
    });
    tick();
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearTimeout(timer);
    appState.remove();
  };
}

/**
 * What `select` makes of the back office's time, in epoch seconds. The component is drawn anew only when that changes.
 *
 *     const isEndingSoon = useClock(now => getCountDownTime(end, now) < ENDING_SOON_THRESHOLD);
 */
export const useClock = <Value extends string | number | boolean>(select: (now: number) => Value) =>
  useSyncExternalStore(follow, () => select(listeners.size ? lastTick : readSeconds()));

/** Seconds until an instant; below 0 once it has passed. */
export const getCountDownTime = (instant: number | undefined, now = readTime() / 1000) =>
  (instant ?? 0) - now;
