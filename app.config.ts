// Lets this file import the app's own TypeScript.
import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AUCTION_SETTING_KEYS } from './auction-app-module/src/Config/settingKeys';
import { SETTING_KEYS } from './src/core/settingKeys';

/**
 * Every setting of a build comes from the environment, in upper case: `DEBUG_PASSWORD=… npx expo export`.
 * Secrets have no default. What a build leaves out is off.
 */
const defaults: Record<string, string> = {
  env: 'production',
  build_type: 'development',
  app_identifier: 'ae.sellvane.dealer',
  app_name: 'sellvane-dealer',
  marketplace_domain: 'sellvane',
  marketplace_host: 'dubai.sellvane.com',
  mapbox_host: 'api.mapbox.com',
  sellvane_dealer_app: 'true',
  tenant: 'sellvane',
};

const setting = (key: string) => process.env[key.toUpperCase()] ?? defaults[key] ?? '';

const googleServices = setting('google_services_file');
const facebookAppId = setting('facebook_app_id');
const googleIosScheme = setting('google_ios_url_scheme');

/** The plugins of these vendors refuse to run without their keys. */
const vendorPlugins: NonNullable<ExpoConfig['plugins']> = [
  ...(googleServices
    ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics', '@react-native-firebase/perf']
    : []),
  ...(facebookAppId
    ? [
        [
          'react-native-fbsdk-next',
          {
            appID: facebookAppId,
            clientToken: setting('facebook_client_token'),
            displayName: 'Sellvane Dealer',
            scheme: `fb${facebookAppId}`,
          },
        ] as [string, object],
      ]
    : []),
  ...(googleIosScheme
    ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleIosScheme }] as [string, object]]
    : []),
];

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Sellvane Dealer',
  slug: 'sellvane-dealer',
  version: require('./package.json').version,
  scheme: 'ziredoded',
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './assets/images/app/icon.png',
  android: {
    package: setting('app_identifier'),
    googleServicesFile: googleServices || undefined,
    // Libraries ask for them by themselves; the app neither records sound nor draws over others.
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    // The key of the encrypted store stays on the phone, so a restored copy could not be read.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/images/app/adaptive-foreground.png',
      monochromeImage: './assets/images/app/adaptive-monochrome.png',
      backgroundColor: '#E52B2B',
    },
  },
  ios: {
    bundleIdentifier: setting('app_identifier'),
    supportsTablet: true,
    usesAppleSignIn: true,
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/images/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/images/app/splash.png', imageWidth: 200, backgroundColor: '#FFFFFF' },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-font',
    'expo-apple-authentication',
    [
      'expo-image-picker',
      {
        photosPermission: 'Sellvane needs your photos to add pictures and documents.',
        cameraPermission: 'Sellvane needs the camera to take pictures of your documents.',
        microphonePermission: false,
      },
    ],
    ...vendorPlugins,
  ],
  extra: Object.fromEntries([...SETTING_KEYS, ...AUCTION_SETTING_KEYS].map(key => [key, setting(key)])),
});
