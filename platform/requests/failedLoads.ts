import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { useReturns } from '../navigation/useReturns';

/** What could not be loaded on a screen, each as the step that asks for it again. What stands in no screen shares one list. */
export const FailedLoads = createContext(new Set<() => void>());

/** Asks again for everything that the screen around it misses. */
export function useLoadAgain() {
  const failedLoads = use(FailedLoads);
  return () => [...failedLoads].forEach(loadAgain => loadAgain());
}

interface Reactions {
  tell?: (failure: unknown) => void;
  loadAgain: () => void;
}

/**
 * Keeps a load that has failed until it is asked for again: by the screen's way to try again, or by the user's return.
 * Each failure is told while the user looks; one that nobody saw is none by the time of the return. A failure that is
 * there from the start belongs to an earlier visit, and its load has begun anew.
 */
export function useFailedLoad(failure: unknown, { tell, loadAgain }: Reactions) {
  const navigation = use(NavigationContext);
  const failedLoads = use(FailedLoads);
  const returns = useReturns();
  const seen = useRef({ failure, returns });
  const again = useEffectEvent(loadAgain);

  const react = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return;
    const before = seen.current;
    seen.current = { failure, returns };
    if (!failure) return;
    if (returns !== before.returns) loadAgain();
    else if (failure !== before.failure) tell?.(failure);
  });
  useEffect(() => react(), [failure, returns]);

  useEffect(() => {
    if (!failure) return;
    const loadIt = () => again();
    failedLoads.add(loadIt);
    return () => void failedLoads.delete(loadIt);
  }, [failure, failedLoads]);
}
