/** The settings that a build provides under `extra` of the app's configuration. All are texts; a missing one is empty. */
export const SETTING_KEYS = [
  'appsflyer_dev_key',
  'appsflyer_app_id',
  /** Each build has its own one only. */
  'postrix_android_secret',
  'postrix_ios_secret',
  /** Arrives as its SHA-256 hash. */
  'debug_password',
  'app_identifier',
  'apple_store_id',
  'google_web_client_id',
  /** Names the app on the web page of Apple's sign-in, which Android shows. */
  'apple_service_id',
  'firebase_web_api_key',
  'firebase_web_auth_domain',
  'firebase_web_db_url',
  'firebase_web_project_id',
  'firebase_web_storage_bucket',
  'firebase_web_messaging_sender_id',
  'firebase_web_app_id',
  'env',
  'build_type',
  'moengage_app_id',
  /** The app's name in its App Store address. */
  'app_name',
  /** E-mail domains of the staff, separated by commas. */
  'no_tracking_emails',
  /** The marketplace's host name without the city in front and without the last label: "example" of dubai.example.com. */
  'marketplace_domain',
  /** The marketplace's production host name, which the bot protection asks for. */
  'marketplace_host',
  'bot_protection_path',
  'posting_guidelines',
  /** The videos that explain credits, each ending in an empty start time: "…&t=". */
  'credits_tutorial_en',
  'credits_tutorial_ar',
  'support_email',
  /** In the form that people read. */
  'support_phone',
  /** Where the links that open a WhatsApp chat lead. */
  'whatsapp_origin',
  'consumer_appstore_link',
  'consumer_playstore_link',
  /** One origin for every outside address, for work against a local back end. */
  'origin',
] as const;

export type SettingKey = (typeof SETTING_KEYS)[number];
