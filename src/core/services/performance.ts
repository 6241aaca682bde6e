import type { HttpMethod, HttpMetric as FirebaseMetric } from '@react-native-firebase/perf';
import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboPerf');

const load = () => require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf');

/** Switches the collection of performance data on or off. */
export async function collectPerformance(enabled: boolean) {
  if (isOn()) load().getPerformance().dataCollectionEnabled = enabled;
}

export type HttpMetric = Pick<
  FirebaseMetric,
  'setHttpResponseCode' | 'setResponseContentType' | 'setResponsePayloadSize' | 'stop'
>;

const unmeasured: HttpMetric = {
  setHttpResponseCode() {},
  setResponseContentType() {},
  setResponsePayloadSize() {},
  stop() {},
};

/** Times one exchange with a server. The caller fills in the answer and stops the metric. */
export function startHttpMetric(address: string, method: string): HttpMetric {
  if (!isOn()) return unmeasured;
  try {
    const { getPerformance, httpMetric } = load();
    const metric = httpMetric(getPerformance(), address, method.toUpperCase() as HttpMethod);
    metric.start();
    return metric;
  } catch {
    // A request must not fail for want of its timing.
    return unmeasured;
  }
}
