import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { GROUND, useTopLayer } from '../overlay/layers';
import { newStarts } from './newStarts';
import { useReturns } from './useReturns';

/**
 * Runs `renew` after a return that counts as a new start, once the user looks at the screen around it. It waits while a
 * sheet is open, and while the screen says that it `isBusy`. When `renew` resolves to false, the user was quicker, and it
 * runs again.
 */
export function useNewStart(renew: () => Promise<unknown>, { isBusy = false } = {}) {
  const navigation = use(NavigationContext);
  const start = useSyncExternalStore(newStarts.subscribe, newStarts.count, newStarts.count);
  const returns = useReturns();
  const isCovered = useTopLayer() !== GROUND;
  const renewed = useRef(start);
  const [tries, setTries] = useState(0);

  const react = useEffectEvent(async () => {
    if (renewed.current === start || isBusy || isCovered || navigation?.isFocused() === false) return;
    const before = renewed.current;
    renewed.current = start;
    if ((await renew()) !== false) return;
    renewed.current = before;
    setTries(count => count + 1);
  });
  useEffect(() => void react(), [start, returns, isBusy, isCovered, tries]);
}
