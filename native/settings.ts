import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { AUCTION_SETTING_KEYS } from '../auction-app-module/src/Config/settingKeys';
import { SETTING_KEYS } from '../src/core/settingKeys';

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

const APP_KEYS = [...SETTING_KEYS, ...AUCTION_SETTING_KEYS];

type Key = (typeof APP_KEYS)[number] | (typeof NATIVE_SETTING_KEYS)[number];
type Settings = Partial<Record<Key, string>>;

const defaults: Settings = {
  env: 'production',
  // A release that forgets this setting must not log what a developer's build logs.
  build_type: 'production',
  build_number: '1',
  app_identifier: 'ae.sellvane.dealer',
  app_name: 'sellvane-dealer',
  marketplace_domain: 'sellvane',
  marketplace_host: 'dubai.sellvane.com',
  no_tracking_emails: 'sellvane.com',
  mapbox_host: 'api.mapbox.com',
  moengage_data_center: '1',
  sellvane_dealer_app: 'true',
  tenant: 'sellvane',
};

const given = (key: Key) => process.env[key.toUpperCase()];

/** The settings that this moment's environment gives. Each native project keeps those of its `expo prebuild`. */
export const givenSettings = () =>
  Object.fromEntries([...APP_KEYS, ...NATIVE_SETTING_KEYS].map(key => [key, given(key)]));

export const KEPT_SETTINGS = 'settings.json';

const nativeBuild = findNativeBuild();
const kept = nativeBuild ? readKeptSettings(nativeBuild) : {};

/** Every setting comes from the environment, in upper case; `.env.example` lists them. Secrets have no default. */
export const setting = (key: Key) => given(key) ?? kept[key] ?? defaults[key] ?? '';

export function wholeNumber(key: Key) {
  if (!/^[1-9]\d*$/.test(setting(key)))
    throw new Error(`${key.toUpperCase()} must be a whole number above 0.`);
  return Number(setting(key));
}

/** What the app's code can read. So can anybody who takes the build apart: it carries no secret that it has no use for. */
export function settingsOfApp() {
  const platform = nativeBuild || process.env.EXPO_PUBLIC_DEVICE_OS || 'web';
  const isDealerApp = Boolean(setting('sellvane_dealer_app'));
  const password = setting('debug_password');
  const reachesTestSites = Boolean(password) || (platform === 'web' && setting('env') === 'development');

  const useless: Key[] = [
    platform === 'android' ? 'postrix_ios_secret' : 'postrix_android_secret',
    isDealerApp ? 'auction_auth_token' : 'auction_auth_token_prod',
  ];
  if (!isDealerApp || !reachesTestSites) useless.push('auction_auth_token_debug');
  return {
    ...Object.fromEntries(APP_KEYS.filter(key => !useless.includes(key)).map(key => [key, setting(key)])),
    debug_password: password && createHash('sha256').update(password).digest('hex'),
  };
}

/** Gradle and Xcode write the configuration into the app with a script of Expo's, in an environment of their own. */
function findNativeBuild() {
  const [, script = '', , destination = ''] = process.argv;
  if (basename(script) !== 'getAppConfig.js') return;
  return destination.includes('EXConstants.bundle') ? 'ios' : 'android';
}

function readKeptSettings(platform: string): Settings {
  const file = join(__dirname, '..', platform, KEPT_SETTINGS);
  if (existsSync(file)) return JSON.parse(readFileSync(file, 'utf8'));
  throw new Error(
    `This build has no settings: ${platform}/${KEPT_SETTINGS} is missing. Run "npx expo prebuild --clean".`,
  );
}
