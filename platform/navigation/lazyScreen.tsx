import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { restartApp } from '../mirror';

type Load<Family> = () => Promise<Family>;

/** In place of code that could not be loaded. */
type LoadFailure = ComponentType<{ onRetry: () => void }>;

const loaded = new WeakMap<Load<unknown>, unknown>();

/** A tab may outlive its build. Once the files of that are gone from the host, only the page of the new one names others. */
async function isGone(failure: unknown) {
  const { request } = Object(failure) as { request?: string };
  return request !== undefined && (await fetch(request, { method: 'HEAD' })).status === 404;
}

/**
 * A screen whose code is loaded when it is first shown. A family of screens comes in through its index, as one file:
 * in a browser, each lazy file brings its own copy of what it shares with another.
 *
 * Without a connection there is no code. A screen then fails as a whole: the error boundary around it, drawn anew, is
 * another try. What is only a part of its screen gets a `Failure` to draw in its own place.
 *
 * It does without `Suspense`, which would keep the loader up for a third of a second at least.
 */
export function lazyScreen<Family, Name extends keyof Family>(
  load: Load<Family>,
  name: Name,
  whileLoading: ReactNode = null,
  Failure?: LoadFailure,
): ComponentType {
  let hasFailed = false;
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState<ComponentType | undefined>(
      () => (loaded.get(load) as Record<Name, ComponentType> | undefined)?.[name],
    );
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Screen || failure) return;
      load().then(
        family => {
          loaded.set(load, family);
          setScreen(() => family[name] as ComponentType);
        },
        async (error: unknown) => {
          // Somebody has tried a whole screen again. Where only a part is missing, what was typed around it stays.
          if (!Failure && hasFailed && (await isGone(error).catch(() => false))) return restartApp();
          hasFailed = true;
          setFailure({ error });
        },
      );
    }, [Screen, failure]);

    if (Screen) return <Screen {...props} />;
    if (!failure) return whileLoading;
    if (!Failure) throw failure.error;
    return <Failure onRetry={() => setFailure(undefined)} />;
  };
}

/** A heavy part of a screen, loaded in the same way. It takes the properties of the component that it stands for. */
export const lazyPart = <Module, Name extends keyof Module>(
  load: Load<Module>,
  name: Name,
  whileLoading?: ReactNode,
  Failure?: LoadFailure,
) => lazyScreen(load, name, whileLoading, Failure) as Module[Name];
