import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withPlugins, withPodfile } from 'expo/config-plugins';
import { insert } from './insert';
import { setting } from './settings';
import { withPush } from './withPush';
import { writeProjectFile } from './writeProjectFile';

const PLATFORMS = ['android', 'ios'] as const;

interface Vendor {
  packages: string[];
  /** The settings without which a platform does not get the packages. A platform that is not named never does. */
  needs: Partial<Record<(typeof PLATFORMS)[number], Parameters<typeof setting>[0][]>>;
  plugins?: Parameters<typeof withPlugins>[1];
}

const vendors: Vendor[] = [
  {
    packages: ['app', 'analytics', 'crashlytics', 'perf', 'remote-config'].map(
      name => `@react-native-firebase/${name}`,
    ),
    needs: { android: ['google_services_file'], ios: ['google_services_plist'] },
    plugins: [
      // Its Swift packages cannot be linked statically, as Expo's pods are.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      // Apple refuses an app that has the code for the advertising id, but never asks whether it may track its user.
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/perf',
    ],
  },
  {
    packages: ['react-native-moengage'],
    needs: { android: ['moengage_app_id'], ios: ['moengage_app_id'] },
    plugins: [withPush],
  },
  {
    packages: ['react-native-appsflyer'],
    needs: { android: ['appsflyer_dev_key'], ios: ['appsflyer_dev_key', 'appsflyer_app_id'] },
    plugins: [withoutAdvertisingId],
  },
  {
    // On iOS it gives the token that the marketplace takes only to an app that may track its user.
    packages: ['react-native-fbsdk-next'],
    needs: { android: ['facebook_app_id', 'facebook_client_token'] },
    plugins: [
      [
        'react-native-fbsdk-next',
        {
          appID: setting('facebook_app_id'),
          clientToken: setting('facebook_client_token'),
          displayName: 'Sellvane Dealer',
        },
      ],
    ],
  },
  {
    packages: ['@react-native-google-signin/google-signin'],
    needs: {
      android: ['google_web_client_id'],
      // The kit reads its iOS client from the file.
      ios: ['google_web_client_id', 'google_ios_url_scheme', 'google_services_plist'],
    },
    plugins: setting('google_ios_url_scheme')
      ? [['@react-native-google-signin/google-signin', { iosUrlScheme: setting('google_ios_url_scheme') }]]
      : [],
  },
  {
    // iOS signs in with Apple through Expo's module.
    packages: ['@invertase/react-native-apple-authentication'],
    needs: { android: ['apple_service_id'] },
  },
];

/** As for Firebase's analytics. The package's own plugin would change the app's delegate, too. */
function withoutAdvertisingId(config: ExpoConfig) {
  return withPodfile(config, project => {
    insert(project.modResults, 'attribution', /^target /, ['$RNAppsFlyerStrictMode = true']);
    return project;
  });
}

const platformsOf = ({ needs }: Vendor) => PLATFORMS.filter(platform => needs[platform]?.every(setting));

/** Sets up the vendors whose keys the build has, and keeps the native code of the others out of it. */
const withVendors: ConfigPlugin = config => {
  config = vendors.reduce(withVendor, config);

  for (const platform of PLATFORMS) {
    const leftOut = vendors
      .filter(vendor => !platformsOf(vendor).includes(platform))
      .flatMap(vendor => vendor.packages);
    // For react-native.config.js: Android Studio and Xcode link without the environment of this moment.
    config = writeProjectFile(config, platform, 'left-out.json', JSON.stringify(leftOut));
    if (platform === 'ios') config = withoutAdapters(config, leftOut);
  }
  return config;
};

/** A vendor's plugin changes both projects, and refuses to run for the one whose keys are missing. */
function withVendor(config: ExpoConfig, vendor: Vendor) {
  const platforms = platformsOf(vendor);
  if (platforms.length === 0) return config;

  const modsOf = (of: ExpoConfig) => ((of as { mods?: Record<string, object> }).mods ??= {});
  const untouched = PLATFORMS.filter(platform => !platforms.includes(platform));
  const mods = untouched.map(platform => [platform, { ...modsOf(config)[platform] }]);
  const settings = untouched.map(platform => [platform, structuredClone(config[platform])]);
  config = withPlugins(config, vendor.plugins ?? []);
  Object.assign(modsOf(config), Object.fromEntries(mods));
  Object.assign(config, Object.fromEntries(settings));
  return config;
}

/** Some packages bring a second pod that hooks into the app's start, which Expo links by its own list. */
const withoutAdapters: ConfigPlugin<string[]> = (config, packages) =>
  withPodfile(config, project => {
    project.modResults.contents = project.modResults.contents.replace(
      /use_expo_modules!.*/,
      `use_expo_modules!(exclude: ${JSON.stringify(packages)})`,
    );
    return project;
  });

export default withVendors;
