import { deviceOS, isDrawnByBrowser } from '@sellvane/platform/device';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { kindOf } from '@sellvane/platform/requests/RequestError';
import Constants from 'expo-constants';
import type { AuctionSettingKey } from './settingKeys';

export interface RealtimeSettings {
  apiKey: string;
  databaseURL: string;
  /** Takes the place of the vendor's sign-in. */
  authEmulator?: string;
}

/** What the app around the module hands over before it uses the module. */
export interface HostConfiguration {
  /** Go before the entries of the same names in the app's configuration. */
  settings?: Partial<Record<AuctionSettingKey, string>>;
  /** Takes the place of every outside origin when set. */
  origin?: string;
  /** The language of this run. Without it the module goes by the choice that it has stored itself. */
  getLanguage?: () => string;
  /** The back-office environment chosen on this device; ".com" is production. */
  getQJSiteExtension?: () => Promise<string | null | undefined>;
  /** Without it there are no live auctions. */
  realtime?: RealtimeSettings;
  /** Where the links that open a WhatsApp chat lead. */
  whatsAppOrigin?: string;
  /** The route that leads out of the auctions, for a user who has a dealer account too or one who has none. */
  getExitRoute?: (isDealer: boolean) => string;
  logEvent?: (name: string, parameters: Record<string, unknown>) => void;
  /** Told of failures that nobody on the screen learns about, and of what failed where that has a name. */
  report?: (failure: unknown, context?: string) => void;
}

let host: HostConfiguration = {};

const setting = (key: AuctionSettingKey): string =>
  host.settings?.[key] || (Constants.expoConfig?.extra?.[key] as string | undefined) || '';

/** Which build this is and which back office it talks to. */
export class ConfigManager {
  /** Base address of the back office with a "/" at its end; empty until `setEnvs` has run. */
  static GEARLOFT_API_URL = '';
  static AUCTION_AUTH_TOKEN = '';
  static isSellvaneProdEnv = false;

  static configure(configuration: HostConfiguration) {
    host = configuration;
  }

  /** Any text marks the dealer build. */
  static get isZiredoDed() {
    return setting('sellvane_dealer_app');
  }

  static get TENANT() {
    return setting('tenant');
  }

  /** Google's map ends an Android app that draws it without a key. Apple's needs none; a browser needs tiles. */
  static get canDrawMap() {
    if (isDrawnByBrowser) return Boolean(ConfigManager.mapTiles.url);
    return deviceOS !== 'android' || Boolean(setting('google_maps_api_key'));
  }

  static get mapTiles() {
    return {
      url: host.origin ? `${host.origin}/map-tiles/{z}/{x}/{y}` : setting('map_tile_url'),
      attribution: setting('map_tile_attribution'),
    };
  }

  /** The numbers of the account that receives the booking payments. Its names are texts of the catalogues. */
  static get receivingAccount() {
    return {
      number: setting('receiving_account_number'),
      iban: setting('receiving_iban'),
      swift: setting('receiving_swift'),
    };
  }

  /** The marketplace's web site, without a "/" at its end. */
  static get webOrigin() {
    return host.origin || `https://${setting('marketplace_host')}`;
  }

  static get whatsAppOrigin() {
    return host.whatsAppOrigin || 'https://api.whatsapp.com';
  }

  static get geocoding() {
    return {
      origin: host.origin || `https://${setting('mapbox_host')}`,
      token: setting('mapbox_access_token'),
    };
  }

  static get realtime(): RealtimeSettings | undefined {
    const { origin, realtime } = host;
    if (origin) {
      return {
        apiKey: realtime?.apiKey || 'local',
        databaseURL: `${origin}?ns=sandbox`,
        authEmulator: origin,
      };
    }
    return realtime?.apiKey && realtime.databaseURL ? realtime : undefined;
  }

  static async setEnvs() {
    if (!ConfigManager.isZiredoDed) {
      choose(setting('gearloft_api_url'), setting('auction_auth_token'));
      return;
    }
    ConfigManager.isSellvaneProdEnv = (await host.getQJSiteExtension?.()) === '.com';
    if (ConfigManager.isSellvaneProdEnv) ConfigManager.setSellvaneProdEnv();
    else ConfigManager.setSellvaneDebugEnv();
  }

  /** Without the back office's address and its token nobody can be signed on. */
  static async hasAuctions() {
    if (!ConfigManager.GEARLOFT_API_URL) await ConfigManager.setEnvs();
    return Boolean(ConfigManager.GEARLOFT_API_URL && ConfigManager.AUCTION_AUTH_TOKEN);
  }

  static setSellvaneProdEnv() {
    choose(setting('gearloft_api_url_prod'), setting('auction_auth_token_prod'));
  }

  static setSellvaneDebugEnv() {
    choose(setting('gearloft_api_url_debug'), setting('auction_auth_token_debug'));
  }

  static getLanguage() {
    return host.getLanguage?.();
  }

  static getExitRoute(isDealer: boolean) {
    return host.getExitRoute?.(isDealer);
  }

  static logEvent(name: string, parameters: Record<string, unknown>) {
    host.logEvent?.(name, parameters);
  }

  static report(failure: unknown, context?: string) {
    // Being offline needs no report, and the dealer was told.
    const isOffline = kindOf(failure) === 'offline';
    if (!isOffline && !isLate(failure)) host.report?.(failure, context);
  }
}

function choose(address: string, token: string) {
  const path = address.replace(/^https?:\/\/[^/]*/, '');
  const base = host.origin ? host.origin + path : address;
  ConfigManager.GEARLOFT_API_URL = base && base.replace(/\/*$/, '/');
  // A local back end asks for a token too, but takes any.
  ConfigManager.AUCTION_AUTH_TOKEN = token || (host.origin ? 'local' : '');
}
