import { lazy, Suspense, type ComponentType } from 'react';
import { Loader } from '#/components/Loader';

/**
 * A screen whose code is loaded when it is first shown. Screens that share modules come in through one file:
 * a module shared by two files would be loaded at the start of the app.
 */
export function lazyScreen<Family extends Record<Name, ComponentType>, Name extends string>(
  load: () => Promise<Family>,
  name: Name,
): ComponentType {
  const Screen = lazy(() => load().then(family => ({ default: family[name] as ComponentType })));
  return function LazyScreen(props) {
    return (
      <Suspense fallback={<Loader isPage />}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
