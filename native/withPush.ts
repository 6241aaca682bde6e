import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withEntitlementsPlist,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { insert } from './insert';
import { setting, wholeNumber } from './settings';
import { writeProjectFile } from './writeProjectFile';

/** The push kit starts with the process, as a notification may arrive while no JavaScript runs. It has no plugin of its own. */
export const withPush: ConfigPlugin = config => withPushOnIos(withPushOnAndroid(config));

/** The kit's own manifest brings the messaging service, but not the Firebase library that the service extends. */
const withPushOnAndroid: ConfigPlugin = config => {
  const icon = readFileSync(join(__dirname, '../assets/images/app/notification.png'));
  config = writeProjectFile(config, 'android', 'app/src/main/res/drawable-xxxhdpi/notification.png', icon);

  config = withAndroidManifest(config, project => {
    AndroidConfig.Permissions.ensurePermission(project.modResults, 'android.permission.POST_NOTIFICATIONS');
    return project;
  });

  config = withAppBuildGradle(config, project => {
    if (!setting('google_services_file')) {
      throw new Error('Push reaches Android through Firebase: MOENGAGE_APP_ID needs GOOGLE_SERVICES_FILE.');
    }
    const { firebase } = require('@react-native-firebase/app/package.json').sdkVersions.android;
    insert(project.modResults, 'libraries', /implementation\("com.facebook.react:react-android"\)/, [
      `    implementation(platform("com.google.firebase:firebase-bom:${firebase}"))`,
      '    implementation("com.google.firebase:firebase-messaging")',
      '    implementation("androidx.lifecycle:lifecycle-process:2.8.7")',
    ]);
    return project;
  });

  return withMainApplication(config, project => {
    insert(project.modResults, 'imports', /^import expo.modules.ApplicationLifecycleDispatcher/, [
      'import com.moengage.core.DataCenter',
      'import com.moengage.core.MoEngage',
      'import com.moengage.core.config.NotificationConfig',
      'import com.moengage.react.MoEInitializer',
    ]);
    insert(project.modResults, 'start', /ApplicationLifecycleDispatcher.onApplicationCreate/, [
      `    val push = MoEngage.Builder(this, "${setting('moengage_app_id')}", DataCenter.DATA_CENTER_${wholeNumber('moengage_data_center')})`,
      '      .configureNotificationMetaData(',
      '        NotificationConfig(',
      '          R.drawable.notification,',
      '          /* the usual large icon */ -1,',
      '          /* the usual colour */ -1,',
      '          /* several stay side by side */ true,',
      '          /* a back stack, for which a tap would start the running app anew */ false,',
      '          /* with a large icon */ true,',
      '        ),',
      '      )',
      '    MoEInitializer.initializeDefaultInstance(applicationContext, push)',
    ]);
    return project;
  });
};

/**
 * iOS tells of the tap that has started the app only to whom it finds there when the launch ends. The kit may step in too
 * late for that, so it is kept from doing so, and the app's delegate hands on all that it would have taken.
 */
const withPushOnIos: ConfigPlugin = config => {
  config = withEntitlementsPlist(config, project => {
    // Xcode makes this "production" when it signs for the store.
    project.modResults['aps-environment'] = 'development';
    return project;
  });

  config = withInfoPlist(config, project => {
    project.modResults.MoEngageAppDelegateProxyEnabled = false;
    return project;
  });

  return withAppDelegate(config, project => {
    insert(project.modResults, 'imports', /^import React$/, [
      'import MoEngageSDK',
      'import ReactNativeMoEngage',
      'import UserNotifications',
    ]);
    insert(project.modResults, 'start', /let delegate = ReactNativeDelegate\(\)/, [
      `    let push = MoEngageSDKConfig(appId: "${setting('moengage_app_id')}", dataCenter: .data_center_0${wholeNumber('moengage_data_center')})`,
      '    MoEngageInitializer.sharedInstance().initializeDefaultSDKConfig(push, andLaunchOptions: launchOptions ?? [:])',
      '    UNUserNotificationCenter.current().delegate = self',
    ]);
    insert(project.modResults, 'push-token', /\/\/ Linking API/, [
      '  public override func application(',
      '    _ application: UIApplication,',
      '    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data',
      '  ) {',
      '    MoEngageSDKMessaging.sharedInstance.setPushToken(deviceToken)',
      '    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)',
      '  }',
      '',
      '  public override func application(',
      '    _ application: UIApplication,',
      '    didFailToRegisterForRemoteNotificationsWithError error: Error',
      '  ) {',
      '    MoEngageSDKMessaging.sharedInstance.didFailToRegisterForPush()',
      '    super.application(application, didFailToRegisterForRemoteNotificationsWithError: error)',
      '  }',
    ]);
    insert(project.modResults, 'notifications', /^class ReactNativeDelegate/, [
      'extension AppDelegate: UNUserNotificationCenterDelegate {',
      '  func userNotificationCenter(',
      '    _ center: UNUserNotificationCenter,',
      '    didReceive response: UNNotificationResponse,',
      '    withCompletionHandler completionHandler: @escaping () -> Void',
      '  ) {',
      '    MoEngageSDKMessaging.sharedInstance.userNotificationCenter(center, didReceive: response)',
      '    completionHandler()',
      '  }',
      '',
      '  func userNotificationCenter(',
      '    _ center: UNUserNotificationCenter,',
      '    willPresent notification: UNNotification,',
      '    withCompletionHandler completionHandler: @escaping (UNNotificationPresentationOptions) -> Void',
      '  ) {',
      '    MoEngageSDKMessaging.sharedInstance.userNotificationCenter(center, willPresent: notification)',
      '    completionHandler([.banner, .list, .sound])',
      '  }',
      '}',
    ]);
    return project;
  });
};
