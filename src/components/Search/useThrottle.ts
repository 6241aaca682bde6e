import { useEffect, useState } from 'react';

/** Passes the first value of a burst on at once, later ones at most once in each window, and always the last. */
export function useThrottle<Value>(take: (value: Value) => void, window: number) {
  const [throttle] = useState(() => createThrottle<Value>(window));
  useEffect(() => throttle.passTo(take));
  useEffect(() => throttle.cancel, [throttle]);
  return throttle;
}

function createThrottle<Value>(window: number) {
  let take: ((value: Value) => void) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: { value: Value } | undefined;

  function pass(value: Value) {
    if (timer) {
      waiting = { value };
      return;
    }
    timer = setTimeout(endWindow, window);
    take?.(value);
  }
  function endWindow() {
    timer = undefined;
    const last = waiting;
    waiting = undefined;
    if (last) pass(last.value);
  }
  /** Drops what waits; the next value is passed on at once. */
  function cancel() {
    clearTimeout(timer);
    timer = undefined;
    waiting = undefined;
  }
  function passTo(taker: (value: Value) => void) {
    take = taker;
  }
  return { pass, passTo, cancel };
}
