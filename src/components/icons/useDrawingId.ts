import { useId } from 'react';

/** Begins the ids of one drawn instance: in a browser, ids belong to the whole page. */
export function useDrawingId() {
  return useId().replace(/[^\w-]/g, '');
}
