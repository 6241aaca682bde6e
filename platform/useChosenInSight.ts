import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { isRTL } from './mirror';

/** For a strip of choices that is wider than the screen: it shows the end that the chosen one is at, whoever has chosen it. */
export function useChosenInSight(chosen: number, count: number) {
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    const isLast = chosen === count - 1;
    if (chosen !== 0 && !isLast) return;
    // Places count from the left in both languages.
    if (isLast === isRTL) strip.current?.scrollTo({ x: 0 });
    else strip.current?.scrollToEnd();
  }, [chosen, count]);
  return strip;
}
