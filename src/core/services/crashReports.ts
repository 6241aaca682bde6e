import { requireOptionalNativeModule } from 'expo';
import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

type Crashlytics = typeof import('@react-native-firebase/crashlytics');

interface NativeExceptionHook {
  setHandler(handler: (description: string) => void): void;
}

const load = () => require('@react-native-firebase/crashlytics') as Crashlytics;

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboCrashlytics');

/**
 * Opening the service makes it catch what JavaScript leaves uncaught. It also reports native crashes by itself;
 * `onNativeException` is called as well in builds that carry a native hook.
 */
export function startCrashReports(onNativeException: (description: string) => void) {
  if (isOn()) load().getCrashlytics();
  requireOptionalNativeModule<NativeExceptionHook>('NativeExceptionHook')?.setHandler(onNativeException);
}

export function writeCrashLog(line: string) {
  if (!isOn()) return;
  const { getCrashlytics, log } = load();
  log(getCrashlytics(), line);
}

export function recordError(error: Error) {
  if (!isOn()) return;
  const { getCrashlytics, recordError: record } = load();
  record(getCrashlytics(), error);
}
