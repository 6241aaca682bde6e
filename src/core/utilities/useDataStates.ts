import { useEffect, useEffectEvent } from 'react';

/**
 * Loads when a screen appears and whenever `dependency` changes; cleans up before each further load and when the
 * screen goes. The loader handles its own failures.
 * @public
 */
export function useDataStates(
  loader: () => unknown,
  enabled = true,
  cleanUp: () => void = () => {},
  dependency?: unknown,
) {
  const load = useEffectEvent(() => {
    if (enabled) loader();
    return cleanUp;
  });
  useEffect(() => load(), [dependency]);
  return {};
}
