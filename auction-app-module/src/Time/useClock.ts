import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let lastTick = 0;

/** What lies under it is the time that the database's answer took, not a fault of the phone's clock. */
const LEAST_OFFSET = 5000;
let offset = 0;

/** Takes so many milliseconds that the back office's clock is ahead of the phone's, which may be minutes off. */
export function correctClock(ahead: number) {
  offset = Math.abs(ahead) < LEAST_OFFSET ? 0 : ahead;
}

const readTime = () => Date.now() + offset;
const readSeconds = () => Math.floor(readTime() / 1000);

/** It ticks at the turn of each second, so that all countdowns move together, and only while one is there. */
function tick() {
  lastTick = readSeconds();
  timer = setTimeout(tick, 1000 - (readTime() % 1000));
  for (const tell of listeners) tell();
}

function follow(listener: () => void) {
  if (!listeners.size) tick();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) clearTimeout(timer);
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
