import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { GROUND, useTopLayer } from '../overlay/layers';
import { newStarts } from './newStarts';
import { useReturns } from './useReturns';

/** Until the second try. Each further one waits twice as long. */
const FIRST_PAUSE = 1000;

interface Options {
  /** Keeps it waiting. */
  isBusy?: boolean;
  /** What the screen shows is out of date for a reason of its own. `renew` takes it back. */
  isWanted?: boolean;
}

/**
 * Runs `renew` after a return that counts as a new start, once the user looks at the screen around it. It waits while a
 * sheet is open, and while the screen says that it `isBusy`. It runs again later when it resolves to false: a device that
 * wakes up is sooner back than its connection.
 */
export function useNewStart(
  renew: () => Promise<unknown>,
  { isBusy = false, isWanted = false }: Options = {},
) {
  const navigation = use(NavigationContext);
  const start = useSyncExternalStore(newStarts.subscribe, newStarts.count, newStarts.count);
  const returns = useReturns();
  const isCovered = useTopLayer() !== GROUND;
  const renewed = useRef<number | undefined>(start);
  const failures = useRef(0);
  const [isResting, setResting] = useState(false);

  const react = useEffectEvent(async () => {
    const mustWait = isBusy || isCovered || isResting || navigation?.isFocused() === false;
    if (mustWait || (renewed.current === start && !isWanted)) return;
    renewed.current = start;
    const isDone = (await renew()) !== false;
    failures.current = isDone ? 0 : failures.current + 1;
    if (isDone) return;
    renewed.current = undefined;
    setResting(true);
  });
  useEffect(() => void react(), [start, returns, isBusy, isWanted, isCovered, isResting]);

  useEffect(() => {
    if (!isResting) return;
    const timer = setTimeout(() => setResting(false), FIRST_PAUSE * 2 ** (failures.current - 1));
    return () => clearTimeout(timer);
  }, [isResting]);
}
