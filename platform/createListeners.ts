/** Who wants to hear that something outside React has changed. `subscribe` fits `useSyncExternalStore`. */
export function createListeners<News extends unknown[] = []>() {
  const listeners = new Set<(...news: News) => void>();
  return {
    subscribe(listener: (...news: News) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    notify: (...news: News) => listeners.forEach(listener => listener(...news)),
  };
}
