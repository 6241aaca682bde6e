import * as line from '../src/Realtime/line';
import * as realtime from '../src/Realtime/listen';

interface Listener {
  path: string;
  tell: (value: unknown) => void;
  fail?: realtime.OnFailure;
}

/**
 * Takes the place of the database for single nodes. Call `write` and `refuse` within `act`. Like the database, it tells
 * a new listener what the path holds, once that is known.
 */
export function fakeRealtime() {
  const listeners = new Set<Listener>();
  const written = new Map<string, unknown>();
  jest.spyOn(line, 'useIsUpToDate').mockReturnValue(true);
  jest.spyOn(realtime, 'listen').mockImplementation((path, tell, fail) => {
    const listener = { path, tell, fail };
    listeners.add(listener);
    const known = [...written.keys()].find(other => path === other || path.startsWith(`${other}/`));
    if (known !== undefined) {
      const steps = path.slice(known.length).split('/').filter(Boolean);
      tell(steps.reduce((value, step) => Object(value)[step], written.get(known)) as never);
    }
    return () => void listeners.delete(listener);
  });
  const on = (path: string) => [...listeners].filter(listener => listener.path === path);
  return {
    listened: () => [...listeners].map(({ path }) => path),
    write(path: string, value: unknown) {
      written.set(path, value);
      on(path).forEach(({ tell }) => tell(value));
    },
    refuse: (path: string) => on(path).forEach(({ fail }) => fail?.(new Error('permission_denied'))),
  };
}
