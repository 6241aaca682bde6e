import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

export interface SwipeHandle {
  close: () => void;
}

/** Takes the row that opens, or null to close whichever is open. */
export type SwipeControl = (row: SwipeHandle | null) => void;

/** Lets at most one row stand open, and none on a screen that is left. */
export function useSwipeControl(): SwipeControl {
  const openRow = useRef<SwipeHandle>(null);

  const handleSwipeGestureControl = useCallback((row: SwipeHandle | null) => {
    if (openRow.current !== row) openRow.current?.close();
    openRow.current = row;
  }, []);
  useFocusEffect(useCallback(() => () => handleSwipeGestureControl(null), [handleSwipeGestureControl]));

  return handleSwipeGestureControl;
}
