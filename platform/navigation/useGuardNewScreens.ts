import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { isDrawnByBrowser } from '../device';
import { lastPress } from '../overlay/finger';
import { guardFinger, guardNews } from '../overlay/fingerGuard';

/** Keeps the taps that were meant for one screen from the next, be it a new one or the one below. */
export function useGuardNewScreens() {
  const navigation = use(NavigationContainerRefContext);
  useEffect(() => {
    let shown = navigation?.getCurrentRoute()?.key;
    const known = new Set([shown]);
    return navigation?.addListener('state', () => {
      const current = navigation.getCurrentRoute()?.key;
      if (current === shown) return;
      // Phones have a button and a gesture of their own for the way back, which the app does not hear of as a touch. At the
      // start there was nothing to aim at.
      const isKnownWay = (!isDrawnByBrowser && known.has(current)) || !lastPress();
      if (isKnownWay) guardFinger();
      else guardNews();
      shown = current;
      known.add(current);
    });
  }, [navigation]);
}
