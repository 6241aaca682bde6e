import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { isRTL } from './mirror';

/**
 * For a strip of choices that is wider than the screen: it shows the end that the chosen one is at. Call `tap` for a choice
 * that was tapped in the strip itself. That one is in sight, and the others stay where a finger may be about to tap them.
 */
export function useChosenInSight(chosen: number, count: number) {
  const strip = useRef<ScrollView>(null);
  const tapped = useRef<number>(undefined);
  useEffect(() => {
    const isTapped = tapped.current === chosen;
    tapped.current = undefined;
    const isLast = chosen === count - 1;
    if (isTapped || (chosen !== 0 && !isLast)) return;
    // Places count from the left in both languages.
    if (isLast === isRTL) strip.current?.scrollTo({ x: 0 });
    else strip.current?.scrollToEnd();
  }, [chosen, count]);
  return { strip, tap: (choice: number) => void (tapped.current = choice) };
}
