import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * How often the user has come back to the screen around it, from another screen or from outside the app. What stands in
 * no screen is never left.
 */
export function useReturns() {
  const navigation = use(NavigationContext);
  const [returns, setReturns] = useState(0);

  useEffect(() => {
    if (!navigation) return undefined;
    let isAway = false;
    const leave = () => {
      isAway = true;
    };
    const comeBack = () => {
      if (!isAway || !navigation.isFocused()) return;
      isAway = false;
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

  return returns;
}
