/** The settings of a build that the module reads from `extra` of the app's configuration. All are texts; a missing one is empty. */
export const AUCTION_SETTING_KEYS = [
  /** "true" marks the build as the dealer app. */
  'sellvane_dealer_app',
  'gearloft_api_url_prod',
  'auction_auth_token_prod',
  /** The test environments'. The token is missing where nothing leads to them. */
  'gearloft_api_url_debug',
  'auction_auth_token_debug',
  /** The only back office of an auction app that stands alone. */
  'gearloft_api_url',
  'auction_auth_token',
  'tenant',
  /** Android draws no map without it. */
  'google_maps_api_key',
  /** A browser draws none without an address of tiles, with {z}, {x} and {y} in it. Its owner is named on the map. */
  'map_tile_url',
  'map_tile_attribution',
  /** Host name of the marketplace's web site in production. */
  'marketplace_host',
  /** Host name and public token of the service that turns a pin into an address. */
  'mapbox_host',
  'mapbox_access_token',
  /** Where dealers send the booking payment. */
  'receiving_bank_name',
  'receiving_bank_name_ar',
  'receiving_account_name',
  'receiving_account_name_ar',
  'receiving_account_number',
  'receiving_iban',
  'receiving_swift',
] as const;

export type AuctionSettingKey = (typeof AUCTION_SETTING_KEYS)[number];
