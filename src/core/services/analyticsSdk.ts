import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboAnalytics');

const load = () =>
  require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

export async function logEvent(name: string, params: Record<string, unknown>) {
  if (!isOn()) return;
  const { getAnalytics, logEvent: log } = load();
  await log(getAnalytics(), name, params);
}

export async function setUserId(id: string) {
  if (!isOn()) return;
  const { getAnalytics, setUserId: set } = load();
  await set(getAnalytics(), id);
}
