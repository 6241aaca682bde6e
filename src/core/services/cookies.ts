import type { CookieManagerStatic } from '@react-native-cookies/cookies';
import { isIOS } from '@sellvane/platform/device';
import { hasNativeModule } from './native';

/** Forgets every cookie, also those of the web pages that were shown inside the app. */
export async function clearAll() {
  if (!hasNativeModule(isIOS ? 'RNCookieManagerIOS' : 'RNCookieManagerAndroid')) return;
  const cookies = require('@react-native-cookies/cookies') as CookieManagerStatic;
  await cookies.clearAll();
  // iOS keeps the cookies of web views in a store of their own.
  if (isIOS) await cookies.clearAll(true);
}
