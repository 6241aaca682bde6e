import { lazy, Suspense, useEffect } from 'react';
import { DevModeOverlay } from '#/components/DevModeOverlay';
import { setDefaultRemoteConfigValues } from '#/core/remoteConfig';
import { exceptionHandler } from '#/core/reporting';
import { AppNavigation } from '#/navigation/AppNavigation';
import { useForceUpdate } from '#/screens/AppUpdate/useForceUpdate';

const AppUpdate = lazy(() => import('#/screens/AppUpdate').then(module => ({ default: module.AppUpdate })));

/** The app itself, or the update screen in its place while this version is too old. */
export function Navigation() {
  const { requireAppUpdate, checkVersion, onSkipUpdate } = useForceUpdate();

  useEffect(() => {
    setDefaultRemoteConfigValues().then(checkVersion).catch(exceptionHandler);
    // Once a start: a value that changes later holds from the next one.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <DevModeOverlay>
      {requireAppUpdate ? (
        <Suspense fallback={null}>
          <AppUpdate onSkipPress={onSkipUpdate} />
        </Suspense>
      ) : (
        <AppNavigation />
      )}
    </DevModeOverlay>
  );
}
