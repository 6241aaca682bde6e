import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { useReturns } from '../navigation/useReturns';
import { Aside } from '../swipe/Aside';

/** For each load of a screen, what asks again if it has failed. Everything outside of screens shares one set. */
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

/** Differs from every count of returns, so the next look at the page counts as a return. */
const NEVER = -1;

interface Reactions {
  tell?: (failure: unknown) => void;
  loadAgain: () => void;
}

/**
 * Asks again for what has failed: when the user tries again on this screen, or comes back to it. A failure is told only
 * while the user looks at the screen. One that happened meanwhile is not told on return, since the load begins anew
 * then. The same goes for a page that was swiped aside, and for a failure that an earlier visit has left.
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
