import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

type Crashlytics = typeof import('@react-native-firebase/crashlytics');

const load = () => require('@react-native-firebase/crashlytics') as Crashlytics;

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboCrashlytics');

/** Once opened, the service itself reports what JavaScript leaves uncaught, and what crashes on the phone's own side. */
export function startCrashReports(_onUncaught: (description: string) => void) {
  if (isOn()) load().getCrashlytics();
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
