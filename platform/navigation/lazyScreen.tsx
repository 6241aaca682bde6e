import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { guardFinger } from '../overlay/fingerGuard';

type Load<Family> = () => Promise<Family>;

const loaded = new WeakMap<Load<unknown>, unknown>();

/**
 * A screen whose code is loaded when it is first shown. A family of screens comes in through its index, as one file:
 * in a browser, each lazy file brings its own copy of what it shares with another.
 *
 * It does without `Suspense`, which would keep the loader up for a third of a second at least.
 */
export function lazyScreen<Family, Name extends keyof Family>(
  load: Load<Family>,
  name: Name,
  whileLoading: ReactNode = null,
): ComponentType {
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState<ComponentType | undefined>(
      () => (loaded.get(load) as Record<Name, ComponentType> | undefined)?.[name],
    );

    useEffect(() => {
      if (Screen) return;
      load().then(
        family => {
          loaded.set(load, family);
          setScreen(() => family[name] as ComponentType);
          guardFinger();
        },
        (error: unknown) =>
          // Thrown while drawing, it reaches the error boundary.
          setScreen(() => {
            throw error;
          }),
      );
    }, [Screen]);

    return Screen ? <Screen {...props} /> : whileLoading;
  };
}

/** A heavy part of a screen, loaded in the same way. It takes the properties of the component that it stands for. */
export const lazyPart = <Module, Name extends keyof Module>(
  load: Load<Module>,
  name: Name,
  whileLoading?: ReactNode,
) => lazyScreen(load, name, whileLoading) as Module[Name];
