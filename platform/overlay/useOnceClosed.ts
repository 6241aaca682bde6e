import { useEffect, useRef } from 'react';
import { topLayerClosed } from './layers';

/**
 * Runs what follows a sheet or a dialog once that has slid out, unless its screen has been left by then. Phones do not
 * change the screen under an open one.
 *
 *     setOpen(false);
 *     onceClosed(() => routes.goToTab('Account'));
 */
export function useOnceClosed() {
  const latest = useRef<() => void>(undefined);
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );
  return (next: () => void) => {
    latest.current = next;
    void topLayerClosed().then(() => {
      if (latest.current === next) next();
    });
  };
}
