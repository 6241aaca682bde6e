import type { AuctionSettingKey } from '../auction-app-module/src/Config/settingKeys';
import type { SettingKey } from '../src/core/settingKeys';

/** The settings that shape the native projects and that the app's code never reads. */
export const NATIVE_SETTING_KEYS = [
  'build_number',
  'google_services_file',
  'google_services_plist',
  'google_ios_url_scheme',
  'facebook_app_id',
  'facebook_client_token',
  'moengage_data_center',
] as const;

type Key = SettingKey | AuctionSettingKey | (typeof NATIVE_SETTING_KEYS)[number];

const defaults: Partial<Record<Key, string>> = {
  env: 'production',
  // A release that forgets this setting must not log what a developer's build logs.
  build_type: 'production',
  build_number: '1',
  app_identifier: 'ae.sellvane.dealer',
  app_name: 'sellvane-dealer',
  marketplace_domain: 'sellvane',
  marketplace_host: 'dubai.sellvane.com',
  mapbox_host: 'api.mapbox.com',
  moengage_data_center: '1',
  sellvane_dealer_app: 'true',
  tenant: 'sellvane',
};

/** Every setting comes from the environment, in upper case; `.env.example` lists them. Secrets have no default. */
export const setting = (key: Key) => process.env[key.toUpperCase()] ?? defaults[key] ?? '';

export function wholeNumber(key: Key) {
  if (!/^[1-9]\d*$/.test(setting(key)))
    throw new Error(`${key.toUpperCase()} must be a whole number above 0.`);
  return Number(setting(key));
}
