import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

/** Switches the collection of performance data on or off. */
export async function collectPerformance(enabled: boolean) {
  if (!hasFirebase() || !hasNativeModule('NativeRNFBTurboPerf')) return;
  const { getPerformance } =
    require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf');
  getPerformance().dataCollectionEnabled = enabled;
}
