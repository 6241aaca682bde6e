import { isWeb } from '@sellvane/platform/device';
import { useState } from 'react';
import { getMinSupportedVersionHard, getMinSupportedVersionSoft } from '#/core/remoteConfig';
import { installedVersion, isAppOutdated } from './versions';

/** Tells whether the installed version must or should be updated before the app goes on. */
export function useForceUpdate() {
  const [requireAppUpdate, setRequireAppUpdate] = useState(false);

  const checkVersion = () => {
    if (isWeb) return;
    const isOutdated = isAppOutdated(
      installedVersion,
      getMinSupportedVersionSoft(),
      getMinSupportedVersionHard(),
    );
    if (isOutdated) setRequireAppUpdate(true);
  };

  const onSkipUpdate = (beforeSkip?: () => void) => {
    beforeSkip?.();
    setRequireAppUpdate(false);
  };

  return { requireAppUpdate, checkVersion, onSkipUpdate };
}
