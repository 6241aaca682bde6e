import { createContext, use } from 'react';

/** What could not be loaded on a screen, each as the step that asks for it again. What stands in no screen shares one list. */
export const FailedLoads = createContext(new Set<() => void>());

/** Asks again for everything that the screen around it misses. */
export function useLoadAgain() {
  const failedLoads = use(FailedLoads);
  return () => [...failedLoads].forEach(loadAgain => loadAgain());
}
