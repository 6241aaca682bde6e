import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen around it has the focus; what stands in no screen always does. */
export function useIsScreenFocused() {
  const navigation = use(NavigationContext);
  const follow = (listener: () => void) => {
    const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
    return () => stops.forEach(stop => stop?.());
  };
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(follow, isFocused, isFocused);
}
