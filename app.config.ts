// Lets this file import the app's own TypeScript.
import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { setting, settingsOfApp, wholeNumber } from './native/settings';

/**
 * What iOS says when it asks for a permission. It speaks the phone's language, not the one chosen in the app, and ends
 * an app without the text. Web pages ask too: to save a picture, and to film for a file field.
 */
const QUESTIONS = {
  en: {
    NSPhotoLibraryUsageDescription: 'Sellvane needs your photos to add pictures and documents.',
    NSPhotoLibraryAddUsageDescription: 'Sellvane saves a picture to your photos when you ask for it.',
    NSCameraUsageDescription: 'Sellvane needs the camera to take pictures of your cars and documents.',
    NSMicrophoneUsageDescription: 'Sellvane needs the microphone to film with sound.',
    NSLocationWhenInUseUsageDescription:
      'Sellvane shows where you are, so that you can choose where a car is delivered.',
    // Never asked for, but the store refuses an app that links the interface, as the location's package does, without it.
    NSMotionUsageDescription: 'Sellvane does not use your motion activity.',
  },
  ar: {
    NSPhotoLibraryUsageDescription: 'يحتاج تطبيق سيلفاين إلى صورك لإضافة الصور والمستندات.',
    NSPhotoLibraryAddUsageDescription: 'يحفظ تطبيق سيلفاين الصورة في صورك عندما تطلب ذلك.',
    NSCameraUsageDescription: 'يحتاج تطبيق سيلفاين إلى الكاميرا لتصوير سياراتك ومستنداتك.',
    NSMicrophoneUsageDescription: 'يحتاج تطبيق سيلفاين إلى الميكروفون لتصوير الفيديو بالصوت.',
    NSLocationWhenInUseUsageDescription: 'يعرض تطبيق سيلفاين موقعك لتختار مكان تسليم السيارة.',
    NSMotionUsageDescription: 'لا يستخدم تطبيق سيلفاين بيانات حركتك.',
  },
};

/** Firebase's pods are written in Swift and import one another as frameworks. */
const FIREBASE_LINKING = {
  useFrameworks: 'static',
  // No framework may include React Native's headers, as these do.
  forceStaticLinking: [
    'RNFBApp',
    'RNFBAnalytics',
    'RNFBCrashlytics',
    'RNFBPerf',
    'RNFBRemoteConfig',
    'react-native-appsflyer',
  ],
};

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Sellvane Dealer',
  slug: 'sellvane-dealer',
  version: require('./package.json').version,
  scheme: 'ziredoded',
  orientation: 'default',
  userInterfaceStyle: 'light',
  locales: { en: { ios: QUESTIONS.en }, ar: { ios: QUESTIONS.ar } },
  icon: './assets/images/app/icon.png',
  android: {
    package: setting('app_identifier'),
    versionCode: wholeNumber('build_number'),
    googleServicesFile: setting('google_services_file') || undefined,
    // Libraries ask for them by themselves; the app neither records sound nor draws over others.
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/images/app/adaptive-foreground.png',
      monochromeImage: './assets/images/app/adaptive-monochrome.png',
      backgroundColor: '#E52B2B',
    },
  },
  ios: {
    bundleIdentifier: setting('app_identifier'),
    buildNumber: String(wholeNumber('build_number')),
    googleServicesFile: setting('google_services_plist') || undefined,
    supportsTablet: true,
    usesAppleSignIn: true,
    // The app encrypts nothing but its requests. Without a word about it, the store asks at every upload.
    config: { usesNonExemptEncryption: false },
    infoPlist: QUESTIONS.en,
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/images/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/images/app/splash.png', imageWidth: 200, backgroundColor: '#FFFFFF' },
    ],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    'expo-font',
    'expo-apple-authentication',
    'expo-image-picker',
    ['expo-audio', { recordAudioAndroid: false, enableBackgroundPlayback: false }],
    ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    // iOS draws Apple's map, which needs no key.
    ['react-native-maps', { androidGoogleMapsApiKey: setting('google_maps_api_key') }],
    [
      'expo-build-properties',
      // All of it in one place: a second use would take back what the first has set.
      {
        ios: {
          // An app that Xcode 27 has built ends at its start without it.
          enableSceneSupport: true,
          ...(setting('google_services_plist') && FIREBASE_LINKING),
        },
      },
    ],
    './native/withAndroidFixes.ts',
    './native/withSettings.ts',
    './native/withoutBackup.ts',
    './native/withVendors.ts',
  ],
  extra: settingsOfApp(),
});
