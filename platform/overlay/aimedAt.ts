import { useEffect, useState } from 'react';
import { afterTap } from './finger';

/** Who has aimed taps within this time, in milliseconds, whatever has changed meanwhile. */
export const TIME_TO_TAP = 500;

/** The value of half a second ago: who taps now has aimed at what it showed. */
export function useAimedAt<Value>(value: Value) {
  const [before, setBefore] = useState(value);
  // Nothing ends it: each value counts half a second after it has come, however soon the next one follows.
  useEffect(() => void setTimeout(() => afterTap(() => setBefore(value)), TIME_TO_TAP), [value]);
  return before;
}

/** Whether a `TapShield` belongs over whatever shows this value. Nobody aims at `undefined`. */
export function useHasJustChanged(value: string | number | boolean | undefined) {
  const before = useAimedAt(value);
  return before !== undefined && before !== value;
}
