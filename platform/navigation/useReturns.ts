import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** How often the user has come back to the screen around it. What stands in no screen is never left. */
export function useReturns() {
  const navigation = use(NavigationContext);
  const [returns, setReturns] = useState(0);

  useEffect(() => {
    let isAway = false;
    const stops = [
      navigation?.addListener('blur', () => {
        isAway = true;
      }),
      navigation?.addListener('focus', () => {
        if (isAway) setReturns(count => count + 1);
        isAway = false;
      }),
    ];
    return () => stops.forEach(stop => stop?.());
  }, [navigation]);

  return returns;
}
