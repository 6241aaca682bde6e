import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { useVisits } from '../navigation/useReturns';
import { Aside } from '../swipe/Aside';

/** For each load of a screen, what asks again if it has failed. Everything outside of screens shares one set. */
export const ScreenLoads = createContext(new Set<() => void>());

/** Asks again for everything that the screen around it misses. */
export function useLoadAgain() {
  const loads = use(ScreenLoads);
  return () => [...loads].forEach(loadAgain => loadAgain());
}

/**
 * Runs `loadAgain` whenever the screen's way to try again is taken. It sees for itself whether its load has failed. A load
 * that is still under way at that moment may yet fail, as the others have, so `loadAgain` also runs when it has ended.
 */
export function useOnLoadAgain(loadAgain: () => void, isLoading = false) {
  const loads = use(ScreenLoads);
  const isDue = useRef(false);
  const load = useEffectEvent(() => {
    isDue.current = isLoading;
    loadAgain();
  });
  useEffect(() => {
    const loadIt = () => load();
    loads.add(loadIt);
    return () => void loads.delete(loadIt);
  }, [loads]);
  useEffect(() => {
    if (!isLoading && isDue.current) load();
  }, [isLoading]);
}

/** Differs from every count of returns, so the next look at the page counts as a return. */
const NEVER = -1;

interface Reactions {
  tell?: (failure: unknown) => void;
  loadAgain: () => void;
  /** In place of `loadAgain` after a return: nobody has asked for it. */
  onReturn?: () => void;
  /** A try that comes meanwhile is not lost, should the load fail. */
  isLoading?: boolean;
}

/**
 * Asks again for what has failed: when the user tries again on this screen, or comes back to it. A failure is told only
 * while the user looks at the screen. One that happened meanwhile is not told on return, since the load begins anew
 * then. The same goes for a page that was swiped aside, and for a failure that an earlier visit has left.
 */
export function useFailedLoad(
  failure: unknown,
  { tell, loadAgain, onReturn = loadAgain, isLoading }: Reactions,
) {
  const navigation = use(NavigationContext);
  const isAside = use(Aside);
  const { returns, isAway } = useVisits();
  const seen = useRef({ failure, returns });

  useOnLoadAgain(() => {
    if (!failure) return;
    // It may have failed just now, after the user has tried again.
    seen.current.failure = failure;
    loadAgain();
  }, isLoading);

  const react = useEffectEvent(() => {
    if (isAside) seen.current.returns = NEVER;
    if (isAside || isAway.current || (navigation && !navigation.isFocused())) return;
    const before = seen.current;
    seen.current = { failure, returns };
    if (!failure) return;
    if (returns !== before.returns) onReturn();
    else if (failure !== before.failure) tell?.(failure);
  });
  useEffect(() => react(), [failure, returns, isAside]);
}
