import type { ConfigPlugin } from 'expo/config-plugins';
import { givenSettings, KEPT_SETTINGS } from './settings';
import { writeProjectFile } from './writeProjectFile';

/** Android Studio and Xcode build without the environment of this moment, so both projects keep its settings. */
const withSettings: ConfigPlugin = config => {
  const settings = JSON.stringify(givenSettings(), null, 2);
  return writeProjectFile(
    writeProjectFile(config, 'android', KEPT_SETTINGS, settings),
    'ios',
    KEPT_SETTINGS,
    settings,
  );
};

export default withSettings;
