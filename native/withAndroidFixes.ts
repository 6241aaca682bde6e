import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withPlugins,
} from 'expo/config-plugins';
import { insert } from './insert';
import { writeProjectFile } from './writeProjectFile';

/** What some phones and today's tools need, and no setting of Expo's offers. */
const withAndroidFixes: ConfigPlugin = config =>
  withPlugins(config, [
    withThemeFixes,
    withoutStuckSplash,
    withRepairedFocus,
    withLastingActivity,
    withFittingJava,
  ]);

const SWITCHED_OFF = [
  // From Android 15 on, lines are broken by what the letters cover. React Native measures how far they advance, and the
  // last word of many an Arabic button had no room.
  { name: 'android:useBoundsForWidth', targetApi: '35' },
  // In dark mode some phones turn the colours of a light app round.
  { name: 'android:forceDarkAllowed', targetApi: '29' },
];

const withThemeFixes: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const item of SWITCHED_OFF) {
      const off = { ...item, parent, add: true, value: 'false' };
      project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, off);
    }
    return project;
  });

/**
 * Expo removes the start picture itself. On Android 12 and 13 it gives that up when the app is left before its first
 * page, and the picture lay over the app for good. Here the system removes it.
 */
const withoutStuckSplash: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const lines = [
      '    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {',
      '      splashScreen.clearOnExitAnimationListener()',
      '    }',
    ];
    insert(project.modResults, 'splash', /super\.onCreate\(null\)/, lines, 1);
    return project;
  });

/**
 * A tap on a field makes React Native search a tree that another thread may be taking down, which ended the app. Its
 * repairs are switched off until Meta has tried them.
 */
const withRepairedFocus: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const flags = 'com.facebook.react.internal.featureflags';
    insert(project.modResults, 'repair-imports', /^import expo.modules.ApplicationLifecycleDispatcher/, [
      `import ${flags}.ReactNativeFeatureFlags`,
      `import ${flags}.ReactNativeNewArchitectureFeatureFlagsDefaults`,
    ]);
    const lines = [
      '    ReactNativeFeatureFlags.dangerouslyForceOverride(',
      '      object : ReactNativeNewArchitectureFeatureFlagsDefaults() {',
      '        override fun fixFindShadowNodeByTagRaceCondition() = true',
      '        override fun fixDifferentiatorParentTagForUnflattenCase() = true',
      '      },',
      '    )',
    ];
    insert(project.modResults, 'repairs', /loadReactNative\(this\)/, lines, 1);
    return project;
  });

/**
 * Android need not build the activity anew, which loses an open form, when a keyboard or a mouse comes or goes, nor when
 * the phone's language changes: the app has one of its own. For larger letters it must: React Native would draw them into
 * boxes of the old size.
 */
const withLastingActivity: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$;
    const byExpo = activity['android:configChanges']?.split('|') ?? [];
    const borne = new Set([...byExpo, 'navigation', 'locale', 'layoutDirection']);
    activity['android:configChanges'] = [...borne].join('|');
    return project;
  });

/** Newer versions of Java warn about what the build of native code does, and it takes the warning for a failure. */
const withFittingJava: ConfigPlugin = config => {
  const version = 'toolchainVersion=17\n';
  config = writeProjectFile(config, 'android', 'gradle/gradle-daemon-jvm.properties', version);
  return withGradleProperties(config, project => {
    // The check of a release loads more classes than the template has room for.
    const memory = '-Xmx2048m -XX:MaxMetaspaceSize=1024m';
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', memory);
    return project;
  });
};

export default withAndroidFixes;
