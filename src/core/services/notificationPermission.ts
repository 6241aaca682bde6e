import { isIOS } from '@sellvane/platform/device';
import { Linking, PermissionsAndroid, Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

/** React Native's own module, from the pod "React-RCTPushNotification". */
interface PushNotificationManager extends TurboModule {
  getAuthorizationStatus(callback: (status: number) => void): void;
}

/** Authorised and provisional, as iOS numbers them. */
const ALLOWED_ON_IOS = [2, 3];
/** Android 13 brought the permission. Older systems would call it denied, whatever the user has set. */
const FIRST_ANDROID_THAT_ASKS = 33;

/** Whether the system lets the app show notifications. Rejects when it cannot be asked. */
export async function checkNotificationPermission() {
  if (isIOS) {
    const manager = TurboModuleRegistry.getEnforcing<PushNotificationManager>('PushNotificationManager');
    return ALLOWED_ON_IOS.includes(await new Promise(resolve => manager.getAuthorizationStatus(resolve)));
  }
  if (Number(Platform.Version) < FIRST_ANDROID_THAT_ASKS) return true;
  return PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
}

/** The app's page in the system's settings. */
export const openSystemSettings = () => Linking.openSettings();
