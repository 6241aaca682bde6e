import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

type Crashlytics = typeof import('@react-native-firebase/crashlytics');

const load = () => require('@react-native-firebase/crashlytics') as Crashlytics;

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboCrashlytics');

/** What React Native's types leave out of its engine. */
interface Engine {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, failure: unknown) => void;
  }) => void;
}

/**
 * Once opened, the service itself reports what JavaScript throws uncaught, and what crashes on the phone's own side. It
 * misses promises that fail, since it watches those of a library in place of the engine's.
 */
export function startCrashReports(onUncaught: (context: string, failure: unknown) => void) {
  if (!isOn()) return;
  load().getCrashlytics();
  // In development React Native shows them.
  if (__DEV__) return;
  (HermesInternal as Engine | null)?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, failure) => onUncaught('Uncaught', failure),
  });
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
