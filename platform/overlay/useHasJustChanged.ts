import { useEffect, useState } from 'react';
import { afterTap } from './finger';

/** Who has aimed taps within this time, in milliseconds, whatever has changed meanwhile. */
export const TIME_TO_TAP = 500;

/**
 * Whether this value is so new that a finger may still be on its way to what was there before. Then a `TapShield` belongs
 * over whatever shows it. Nobody aims at `undefined`.
 */
export function useHasJustChanged(value: unknown) {
  const [known, setKnown] = useState(value);
  const hasChanged = known !== value && known !== undefined;
  if (known === undefined && value !== undefined) setKnown(value);
  useEffect(() => {
    if (!hasChanged) return;
    const timer = setTimeout(() => afterTap(() => setKnown(value)), TIME_TO_TAP);
    return () => clearTimeout(timer);
  }, [hasChanged, value]);
  return hasChanged;
}
