import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { guardFinger } from '../overlay/fingerGuard';

/** Keeps a tap that follows at once from a screen that has just appeared, be it a new one or the one below. */
export function useGuardNewScreens() {
  const navigation = use(NavigationContainerRefContext);
  useEffect(() => {
    let shown = navigation?.getCurrentRoute()?.key;
    return navigation?.addListener('state', () => {
      const current = navigation.getCurrentRoute()?.key;
      if (current !== shown) guardFinger();
      shown = current;
    });
  }, [navigation]);
}
