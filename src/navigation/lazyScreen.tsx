import { lazy, Suspense, useState, type ComponentType } from 'react';
import { Loader } from '#/components/Loader';

type Load<Family> = () => Promise<Family>;

const loaded = new WeakMap<Load<unknown>, unknown>();

/**
 * A screen whose code is loaded when it is first shown. Screens that share modules come in through one file:
 * a module shared by two files would be loaded at the start of the app.
 */
export function lazyScreen<Family extends Record<Name, ComponentType>, Name extends string>(
  load: Load<Family>,
  name: Name,
): ComponentType {
  const Screen = lazy(async () => {
    const family = await load();
    loaded.set(load, family);
    return { default: family[name] as ComponentType };
  });
  return function LazyScreen(props) {
    // React shows a fallback for a third of a second at least: a screen that came in with another does without.
    const [Known] = useState(
      () => (loaded.get(load) as Family | undefined)?.[name] as ComponentType | undefined,
    );
    if (Known) return <Known {...props} />;
    return (
      <Suspense fallback={<Loader isPage />}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
