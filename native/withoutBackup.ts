import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { writeProjectFile } from './writeProjectFile';

const everything = ['root', 'file', 'database', 'sharedpref', 'external']
  .map(domain => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${everything}
  </cloud-backup>
  <device-transfer>
${everything}
  </device-transfer>
</data-extraction-rules>
`;

const ATTRIBUTES = {
  'android:allowBackup': 'false',
  'android:fullBackupContent': 'false',
  // From Android 12 on, only these keep the data out of the move to a new phone.
  'android:dataExtractionRules': '@xml/no_backup',
};

/**
 * The key of the encrypted store stays on the phone, so a restored copy could not be read. Vendors' kits bring backup
 * rules of their own, and manifests that differ in them cannot be merged unless the app's take their place.
 */
const withoutBackup: ConfigPlugin = config => {
  config = writeProjectFile(config, 'android', 'app/src/main/res/xml/no_backup.xml', RULES);
  return withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, ATTRIBUTES, { 'tools:replace': Object.keys(ATTRIBUTES).join(',') });
    return project;
  });
};

export default withoutBackup;
