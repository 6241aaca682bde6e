import { hasNativeModule } from './native';

let isConfigured: boolean | undefined;

/** Whether this build carries a Firebase project. Without one, none of the Firebase services may be asked for. */
export function hasFirebase() {
  isConfigured ??= hasNativeModule('NativeRNFBTurboApp') && firebaseApps().length > 0;
  return isConfigured;
}

function firebaseApps() {
  const { getApps } = require('@react-native-firebase/app') as typeof import('@react-native-firebase/app');
  return getApps();
}
