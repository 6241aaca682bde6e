import { lazy, Suspense } from 'react';
import { DevModeOverlay } from '#/components/DevModeOverlay';
import { AppNavigation } from '#/navigation/AppNavigation';
import type { useForceUpdate } from '#/features/appUpdate/useForceUpdate';

const AppUpdate = lazy(() => import('#/screens/AppUpdate').then(module => ({ default: module.AppUpdate })));

type Props = Pick<ReturnType<typeof useForceUpdate>, 'requireAppUpdate' | 'onSkipUpdate'>;

/** The app itself, or the update screen in its place while this version is too old. */
export function Navigation({ requireAppUpdate, onSkipUpdate }: Props) {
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
