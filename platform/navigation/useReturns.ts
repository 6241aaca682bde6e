import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

/**
 * How often the user has come back to the screen around it, from another screen or from outside the app. What stands in
 * no screen is never left.
 */
export const useReturns = () => useVisits().returns;

/** Also tells whether the user is away now, and so will come back. */
export function useVisits() {
  const navigation = use(NavigationContext);
  const isAway = useRef(false);
  const [returns, setReturns] = useState(0);

  useEffect(() => {
    if (!navigation) return undefined;
    const leave = () => {
      isAway.current = true;
    };
    const comeBack = () => {
      if (!isAway.current || !navigation.isFocused()) return;
      isAway.current = false;
      setReturns(count => count + 1);
    };
    const app = AppState.addEventListener('change', state => {
      if (state === 'background') leave();
      if (state === 'active') comeBack();
    });
    const stops = [
      navigation.addListener('blur', leave),
      navigation.addListener('focus', comeBack),
      () => app.remove(),
    ];
    return () => stops.forEach(stop => stop());
  }, [navigation]);

  return { returns, isAway };
}
