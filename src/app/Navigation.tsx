import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { DevModeOverlay } from '#/components/DevModeOverlay';
import { ScreenErrorHandler } from '#/components/ErrorHandler';
import { AppNavigation } from '#/navigation/AppNavigation';
import type { useForceUpdate } from '#/features/appUpdate/useForceUpdate';

const AppUpdate = lazyPart(() => import('#/screens/AppUpdate'), 'AppUpdate');

type Props = Pick<ReturnType<typeof useForceUpdate>, 'requireAppUpdate' | 'onSkipUpdate'>;

/** The app itself, or the update screen in its place while this version is too old. */
export function Navigation({ requireAppUpdate, onSkipUpdate }: Props) {
  return (
    <DevModeOverlay>
      {requireAppUpdate ? (
        <ScreenErrorHandler>
          <AppUpdate onSkipPress={onSkipUpdate} />
        </ScreenErrorHandler>
      ) : (
        <AppNavigation />
      )}
    </DevModeOverlay>
  );
}
