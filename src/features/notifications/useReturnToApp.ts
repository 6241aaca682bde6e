import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs each time that the app comes to the front again. */
export function useReturnToApp(onReturn: () => void) {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') tell();
    });
    return () => listener.remove();
  }, []);
}
