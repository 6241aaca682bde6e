import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

function onReturn(listener: () => void) {
  const app = AppState.addEventListener('change', listener);
  return () => app.remove();
}

/** The start of the present day. What is drawn with it is drawn anew once the user comes back on another day. */
export const useToday = () => useSyncExternalStore(onReturn, startOfToday, startOfToday);
