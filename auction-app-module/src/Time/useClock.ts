import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let lastTick = 0;

const readSeconds = () => Math.floor(Date.now() / 1000);

/** It ticks at the turn of each second, so that all countdowns move together, and only while one is there. */
function tick() {
  lastTick = readSeconds();
  timer = setTimeout(tick, 1000 - (Date.now() % 1000));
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
 * What `select` makes of the time, in epoch seconds. The component is drawn anew only when that changes.
 *
 *     const isEndingSoon = useClock(now => getCountDownTime(end, now) < ENDING_SOON_THRESHOLD);
 */
export const useClock = <Value extends string | number | boolean>(select: (now: number) => Value) =>
  useSyncExternalStore(follow, () => select(listeners.size ? lastTick : readSeconds()));

/** Seconds until an instant; below 0 once it has passed. */
export const getCountDownTime = (instant: number | undefined, now = Date.now() / 1000) =>
  (instant ?? 0) - now;
