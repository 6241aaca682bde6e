import { hasFirebase } from './firebase';
import { hasNativeModule } from './native';

const isOn = () => hasFirebase() && hasNativeModule('NativeRNFBTurboConfig');

const load = () =>
  require('@react-native-firebase/remote-config') as typeof import('@react-native-firebase/remote-config');

/** Fetches and activates the values. Fails when the service cannot be reached. */
export async function fetchRemoteValues(defaults: Record<string, string | boolean>) {
  if (!isOn()) return;
  const { activate, fetchConfig, getRemoteConfig } = load();
  const config = getRemoteConfig();
  config.defaultConfig = defaults;
  config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 };
  await fetchConfig(config);
  await activate(config);
}

/** The value in force, as text. Undefined when the service knows none. */
export function readRemoteValue(key: string) {
  if (!isOn()) return undefined;
  const { getRemoteConfig, getValue } = load();
  const value = getValue(getRemoteConfig(), key);
  return value.getSource() === 'static' ? undefined : value.asString();
}
