// Nothing here compiles native code: these tests read the generated projects and the build files of what they link.
import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { AUCTION_SETTING_KEYS } from '../auction-app-module/src/Config/settingKeys';
import { SETTING_KEYS } from '../src/core/settingKeys';
import { generateProjects } from './generateProjects';
import { NATIVE_SETTING_KEYS } from './settings';

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const GRADLE = 'android/app/build.gradle';
const APPLICATION = 'android/app/src/main/java/ae/sellvane/dealer/MainApplication.kt';
const ACTIVITY = 'android/app/src/main/java/ae/sellvane/dealer/MainActivity.kt';
const STYLES = 'android/app/src/main/res/values/styles.xml';
const APP_DELEGATE = 'ios/SellvaneDealer/AppDelegate.swift';
const INFO = 'ios/SellvaneDealer/Info.plist';
const ENTITLEMENTS = 'ios/SellvaneDealer/SellvaneDealer.entitlements';

const VENDORS = /firebase|moengage|appsflyer|fbsdk|google-signin|@invertase/i;

const firebaseFiles = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict></dict></plist>',
};

const secrets = {
  POSTRIX_ANDROID_SECRET: 'android-secret',
  POSTRIX_IOS_SECRET: 'ios-secret',
  AUCTION_AUTH_TOKEN_PROD: 'production-token',
  AUCTION_AUTH_TOKEN_DEBUG: 'test-token',
  AUCTION_AUTH_TOKEN: 'token-of-another-app',
};

const withoutKeys = generateProjects({});
const withKeys = generateProjects(
  {
    BUILD_NUMBER: '412',
    GOOGLE_SERVICES_FILE: 'google-services.json',
    GOOGLE_SERVICES_PLIST: 'GoogleService-Info.plist',
    MOENGAGE_APP_ID: 'PUSH123',
    MOENGAGE_DATA_CENTER: '2',
    APPSFLYER_DEV_KEY: 'attribution',
    APPSFLYER_APP_ID: '123',
    FACEBOOK_APP_ID: '456',
    FACEBOOK_CLIENT_TOKEN: 'client',
    GOOGLE_WEB_CLIENT_ID: 'web',
    GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.ios',
    APPLE_SERVICE_ID: 'ae.sellvane.signin',
    GOOGLE_MAPS_API_KEY: 'MAPS123',
    ...secrets,
  },
  firebaseFiles,
);

const forTesters = generateProjects(
  { GOOGLE_SERVICES_FILE: 'google-services.json', DEBUG_PASSWORD: 'a long password', ...secrets },
  firebaseFiles,
);

const vendorsAmong = (packages: string[]) => [...new Set(packages.filter(name => VENDORS.test(name)))].sort();
const textOf = (path: string) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

test('without keys no vendor is linked or started, and the rest is', async () => {
  const { android, ios, read } = await withoutKeys;
  for (const { packages } of [android, ios]) {
    assert.deepEqual(vendorsAmong(packages), []);
    for (const name of ['phone-system', 'react-native-maps', 'expo-audio', 'expo-location']) {
      assert.ok(packages.includes(name), name);
    }
  }
  for (const file of [MANIFEST, GRADLE, APPLICATION, APP_DELEGATE, INFO]) {
    assert.doesNotMatch(read(file), /firebase|moengage|facebook\.sdk|FacebookApp|geo\.API_KEY/i, file);
  }
  assert.doesNotMatch(read(ENTITLEMENTS), /aps-environment/);
});

test('with keys every vendor is linked, and the settings arrive', async () => {
  const { android, ios, read } = await withKeys;
  const installed = vendorsAmong(Object.keys(JSON.parse(read('package.json')).dependencies)).filter(
    name => name !== 'firebase',
  );
  assert.deepEqual(vendorsAmong(android.packages), installed);
  assert.deepEqual(
    vendorsAmong(ios.packages),
    installed.filter(name => !/@invertase|fbsdk/.test(name)),
  );
  assert.match(read(GRADLE), /versionCode 412\b/);
  assert.match(read(INFO), /CFBundleVersion<\/key>\s*<string>412</);
  assert.match(read(INFO), /ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
  assert.match(read(MANIFEST), /geo\.API_KEY" android:value="MAPS123"/);
  assert.match(read(MANIFEST), /com\.facebook\.sdk\.ClientToken/);
  // Nobody is asked whether the app may track them, so nothing in it may want to.
  assert.doesNotMatch(read(INFO), /Facebook|fb456|SKAdNetwork|NSUserTracking/);
  for (const pod of [
    '@react-native-firebase/analytics/RNFBAnalytics',
    'react-native-appsflyer/react-native-appsflyer',
  ]) {
    const switched = /\$\w+(WithoutAdIdSupport|StrictMode)\b/.exec(textOf(`node_modules/${pod}.podspec`))![0];
    assert.ok(read('ios/Podfile').includes(`${switched} = true\n`), switched);
  }
});

test("both projects fit today's phones and tools, with keys and without", async () => {
  for (const { read } of await Promise.all([withoutKeys, withKeys])) {
    const theme = /<style name="AppTheme"[^]*?<\/style>/.exec(read(STYLES))![0];
    assert.match(theme, /"android:useBoundsForWidth"[^>]*>false</);
    assert.match(theme, /"android:forceDarkAllowed"[^>]*>false</);
    assert.match(
      read(ACTIVITY),
      /super\.onCreate\(null\)[^]*CODES\.S\.\..*CODES\.TIRAMISU\) \{\s*splashScreen\.clearOnExitAnimationListener/,
    );
    assert.match(
      read(APPLICATION),
      /loadReactNative\(this\)[^]*dangerouslyForceOverride\([^]*fixFindShadowNodeByTagRaceCondition\(\) = true/,
    );
    const borneChanges = /configChanges="(.*?)"/.exec(read(MANIFEST))![1]!.split('|');
    for (const change of ['orientation', 'locale', 'layoutDirection', 'keyboard', 'navigation']) {
      assert.ok(borneChanges.includes(change), change);
    }
    assert.match(read('android/gradle/gradle-daemon-jvm.properties'), /^toolchainVersion=17$/m);
    assert.match(read('android/gradle.properties'), /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1024m/m);

    assert.match(read(INFO), /UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate</);
    assert.match(read(APP_DELEGATE), /class AppDelegate: .*ExpoReactNativeFactoryProvider/);
    assert.doesNotMatch(read(APP_DELEGATE), /startReactNative/);
    assert.match(read(INFO), /NSMotionUsageDescription/);
  }
});

test('a vendor that has its keys for one platform only is left out of the other', async () => {
  const { android, ios, read } = await forTesters;
  assert.ok(android.packages.includes('@react-native-firebase/app'));
  assert.match(read(GRADLE), /com\.google\.gms\.google-services/);
  assert.deepEqual(vendorsAmong(ios.packages), []);
  assert.doesNotMatch(read(APP_DELEGATE), /Firebase/);
});

test('a build has the secrets of the prebuild that it uses, and no other', async () => {
  const secretsOf = (settings: Record<string, string>) =>
    Object.values(settings).filter(value => [...Object.values(secrets), 'a long password'].includes(value));
  for (const [platform, own] of [
    ['android', 'android-secret'],
    ['ios', 'ios-secret'],
    ['web', 'ios-secret'],
  ] as const) {
    const dealers = await (await withKeys).settingsIn(platform);
    assert.deepEqual(secretsOf(dealers), [own, 'production-token'], platform);
    const testers = await (await forTesters).settingsIn(platform);
    assert.deepEqual(secretsOf(testers), [own, 'production-token', 'test-token'], platform);
    assert.match(testers.debug_password!, /^[\da-f]{64}$/);
  }
});

test('a build from an IDE fails when its project has lost the settings', async () => {
  const { settingsIn, remove } = await forTesters;
  for (const platform of ['android', 'ios'] as const) {
    remove(`${platform}/settings.json`);
    await assert.rejects(settingsIn(platform), /This build has no settings.*expo prebuild --clean/);
  }
});

test('no linked package asks Gradle for the repository that it has dropped', async () => {
  const { gradleProjects } = (await withKeys).android;
  const scripts = gradleProjects.flatMap(folder =>
    readdirSync(folder)
      .filter(name => /\w\.gradle(\.kts)?$/.test(name))
      .map(name => join(folder, name)),
  );
  assert.ok(scripts.length >= gradleProjects.length);
  assert.deepEqual(
    scripts.filter(script => /^\s*jcenter\b/m.test(textOf(script))),
    [],
  );
});

test("the app's backup rules take the place of those that the vendors' kits bring", async () => {
  const { read, has } = await withKeys;
  const application = /<application [^>]*>/.exec(read(MANIFEST))![0];
  const valueOf = (name: string) => new RegExp(`${name}="(.*?)"`).exec(application)?.[1] ?? '';

  for (const name of ['android:allowBackup', 'android:fullBackupContent', 'android:dataExtractionRules']) {
    assert.ok(valueOf(name) && valueOf('tools:replace').split(',').includes(name), name);
  }
  assert.equal(valueOf('android:allowBackup'), 'false');
  assert.ok(has(`android/app/src/main/res/${valueOf('android:dataExtractionRules').slice(1)}.xml`));
});

test('push is started natively, may show notifications and can receive them', async () => {
  const { android, read, has } = await withKeys;
  assert.match(
    read(APPLICATION),
    /onCreate\(\)[^]*"PUSH123", DataCenter\.DATA_CENTER_2[^]*initializeDefault/,
  );
  const withoutComments = read(APPLICATION).replace(/\/\*.*?\*\//g, '');
  // Several pushes side by side, and no back stack.
  assert.match(withoutComments, /R\.drawable\.notification,\s*-1,\s*-1,\s*true,\s*false,/);
  const icon = /R\.drawable\.(\w+)/.exec(read(APPLICATION))?.[1];
  assert.ok(has(`android/app/src/main/res/drawable-xxxhdpi/${icon}.png`));
  assert.match(read(MANIFEST), /POST_NOTIFICATIONS/);
  assert.match(read(GRADLE), /firebase-bom:\d[^]*firebase-messaging/);
  const receivers = android.gradleProjects.filter(folder =>
    textOf(join(folder, 'src/main/AndroidManifest.xml')).includes('com.google.firebase.MESSAGING_EVENT'),
  );
  // Android hands a message to one service only.
  assert.match(receivers.join(), /^[^,]*moengage[^,]*$/);

  assert.match(read(APP_DELEGATE), /"PUSH123", dataCenter: \.data_center_02[^]*ReactNativeDelegate\(\)/);
  assert.match(read(ENTITLEMENTS), /aps-environment/);
});

test('on iOS the app hears of the tap that starts it, and the push kit of all that its proxy would have taken', async () => {
  const { read } = await withKeys;
  const delegate = read(APP_DELEGATE);
  assert.match(
    delegate,
    /initializeDefaultSDKConfig[^]*UNUserNotificationCenter\.current\(\)\.delegate = self[^]*return super\.application\(application, didFinishLaunching/,
  );
  assert.match(read(INFO), /MoEngageAppDelegateProxyEnabled<\/key>\s*<false\/>/);
  for (const [event, handedOn] of [
    ['didRegisterForRemoteNotificationsWithDeviceToken', 'setPushToken(deviceToken)'],
    ['didFailToRegisterForRemoteNotificationsWithError', 'didFailToRegisterForPush()'],
    ['didReceive', 'userNotificationCenter(center, didReceive: response)'],
    ['willPresent', 'userNotificationCenter(center, willPresent: notification)'],
  ] as const) {
    const told = new RegExp(` ${event} \\w+: [^{]*\\{([^}]*)\\}`).exec(delegate)?.[1];
    assert.ok(told?.includes(`MoEngageSDKMessaging.sharedInstance.${handedOn}\n`), event);
  }
});

test('on iOS Firebase has its file, is started, and comes as pods that can be linked statically', async () => {
  const { read, has } = await withKeys;
  assert.ok(has('ios/SellvaneDealer/GoogleService-Info.plist'));
  assert.match(read(APP_DELEGATE), /FirebaseApp\.configure\(\)/);
  assert.match(read('ios/Podfile'), /\$RNFirebaseDisableSPM = true[^]*^target /m);
  const linking = JSON.parse(read('ios/Podfile.properties.json'));
  assert.equal(linking['ios.useFrameworks'], 'static');
  assert.match(linking['ios.forceStaticLinking'], /"RNFBApp".*"react-native-appsflyer"/);
});

test('Android asks for no microphone, neither for anything in the background, and iOS says why it asks', async () => {
  const { android, read } = await withKeys;
  const manifests = android.gradleProjects.map(folder =>
    textOf(join(folder, 'src/main/AndroidManifest.xml')),
  );
  const requests = [read(MANIFEST), ...manifests].join().match(/<uses-permission[^>]*>/g)!;
  const nameOf = (request: string) => /android:name="(.*?)"/.exec(request)![1]!;
  const removed = requests.filter(request => request.includes('tools:node="remove"')).map(nameOf);
  const asked = requests.map(nameOf).filter(name => !removed.includes(name));
  assert.ok(asked.includes('android.permission.ACCESS_FINE_LOCATION'));
  assert.deepEqual(
    asked.filter(name => /RECORD_AUDIO|BACKGROUND|FOREGROUND_SERVICE|ALERT_WINDOW|READ_MEDIA/.test(name)),
    [],
  );

  assert.doesNotMatch(read(INFO), /UIBackgroundModes/);
  const reasons = [...read(INFO).matchAll(/NS(\w+)UsageDescription<\/key>\s*<string>(.*?)</g)];
  assert.deepEqual(reasons.map(([, what]) => what).sort(), [
    'Camera',
    'LocationWhenInUse',
    'Microphone',
    'Motion',
    'PhotoLibrary',
    'PhotoLibraryAdd',
  ]);
  const textsIn = (language: string) =>
    read(`ios/SellvaneDealer/Supporting/${language}.lproj/InfoPlist.strings`);
  for (const [, what, reason] of reasons) {
    assert.match(reason!, /^Sellvane /);
    assert.match(textsIn('en'), new RegExp(`^NS${what}UsageDescription = "Sellvane `, 'm'));
    assert.match(textsIn('ar'), new RegExp(`^NS${what}UsageDescription = "[^"]*[ء-ي]`, 'm'));
  }
});

test('.env.example lists every setting, and no other', () => {
  const listed = textOf('.env.example').match(/(?<=^#)[A-Z_]+(?==)/gm)!;
  const keys = new Set([...SETTING_KEYS, ...AUCTION_SETTING_KEYS, ...NATIVE_SETTING_KEYS]);
  assert.deepEqual(listed.sort(), [...keys].map(key => key.toUpperCase()).sort());
});
