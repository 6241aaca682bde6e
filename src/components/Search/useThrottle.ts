import { useEffect, useRef, useState } from 'react';

/** Passes the first value of a burst on at once, later ones at most once in each window, and always the last. */
export function useThrottle<Value>(take: (value: Value) => void, window: number) {
  const latest = useRef(take);
  useEffect(() => {
    latest.current = take;
  });
  const [throttle] = useState(() => createThrottle<Value>(value => latest.current(value), window));
  useEffect(() => throttle.cancel, [throttle]);
  return throttle;
}

function createThrottle<Value>(take: (value: Value) => void, window: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: { value: Value } | undefined;

  function pass(value: Value) {
    if (timer) {
      waiting = { value };
      return;
    }
    timer = setTimeout(endWindow, window);
    take(value);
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
  return { pass, cancel };
}
