import { useEffect, useState, type ComponentType } from 'react';
import { Loader } from '#/components/Loader';

type Load<Family> = () => Promise<Family>;

const loaded = new WeakMap<Load<unknown>, unknown>();

/**
 * A screen whose code is loaded when it is first shown. Screens that share modules come in through one file:
 * a module shared by two files would be loaded at the start of the app.
 *
 * It does without `Suspense`, which would keep the loader up for a third of a second at least.
 */
export function lazyScreen<Family extends Record<Name, ComponentType>, Name extends string>(
  load: Load<Family>,
  name: Name,
): ComponentType {
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState<ComponentType | undefined>(
      () => (loaded.get(load) as Family | undefined)?.[name],
    );

    useEffect(() => {
      if (Screen) return;
      load().then(
        family => {
          loaded.set(load, family);
          setScreen(() => family[name]);
        },
        (error: unknown) =>
          // Thrown while drawing, it reaches the error boundary.
          setScreen(() => {
            throw error;
          }),
      );
    }, [Screen]);

    return Screen ? <Screen {...props} /> : <Loader isPage />;
  };
}
