import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { useReturns } from '../navigation/useReturns';
import { Aside } from '../swipe/Aside';

/** The loads of a screen, each as the step that asks again for what it misses. What stands in no screen shares one list. */
export const ScreenLoads = createContext(new Set<() => void>());

/** Asks again for everything that the screen around it misses. */
export function useLoadAgain() {
  const loads = use(ScreenLoads);
  return () => [...loads].forEach(loadAgain => loadAgain());
}

/** Runs `loadAgain` whenever the screen's way to try again is taken. It sees for itself whether its load has failed. */
export function useOnLoadAgain(loadAgain: () => void) {
  const loads = use(ScreenLoads);
  const load = useEffectEvent(loadAgain);
  useEffect(() => {
    const loadIt = () => load();
    loads.add(loadIt);
    return () => void loads.delete(loadIt);
  }, [loads]);
}

/** In place of a count of returns: the next look is one more. */
const NEVER = -1;

interface Reactions {
  tell?: (failure: unknown) => void;
  loadAgain: () => void;
}

/**
 * Keeps a load that has failed until it is asked for again: by the screen's way to try again, or by the user's return.
 * Each failure is told while the user looks; one that nobody saw is none by the time of the return, also to a page that
 * was swiped aside. A failure that is there from the start belongs to an earlier visit, and its load has begun anew.
 */
export function useFailedLoad(failure: unknown, { tell, loadAgain }: Reactions) {
  const navigation = use(NavigationContext);
  const isAside = use(Aside);
  const returns = useReturns();
  const seen = useRef({ failure, returns });

  const react = useEffectEvent(() => {
    if (isAside) seen.current.returns = NEVER;
    if (isAside || (navigation && !navigation.isFocused())) return;
    const before = seen.current;
    seen.current = { failure, returns };
    if (!failure) return;
    if (returns !== before.returns) loadAgain();
    else if (failure !== before.failure) tell?.(failure);
  });
  useEffect(() => react(), [failure, returns, isAside]);

  useOnLoadAgain(() => {
    if (failure) loadAgain();
  });
}
