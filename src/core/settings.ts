import { isDrawnByBrowser, isWeb } from '@sellvane/platform/device';
import Constants from 'expo-constants';
import { isSandbox } from './services/sandbox';
import type { SettingKey } from './settingKeys';

const provided = (Constants.expoConfig?.extra ?? {}) as Partial<Record<SettingKey, string>>;
const setting = (key: SettingKey) => provided[key] ?? '';

export const APPSFLYER_DEV_KEY = setting('appsflyer_dev_key');
export const APPSFLYER_APP_ID = setting('appsflyer_app_id');
export const POSTRIX_ANDROID_SECRET = setting('postrix_android_secret');
export const POSTRIX_IOS_SECRET = setting('postrix_ios_secret');
/** The SHA-256 hash of what unlocks the environment switch. Empty means that nothing unlocks it. */
export const DEBUG_PASSWORD = setting('debug_password');
export const APP_IDENTIFIER = setting('app_identifier');
export const APPLE_STORE_ID = setting('apple_store_id');
export const APP_STORE_HOST = 'apps.apple.com';
export const GOOGLE_WEB_CLIENT_ID = setting('google_web_client_id');
export const APPLE_SERVICE_ID = setting('apple_service_id');
export const FIREBASE_WEB_API_KEY = setting('firebase_web_api_key');
export const FIREBASE_WEB_AUTH_DOMAIN = setting('firebase_web_auth_domain');
export const FIREBASE_WEB_DB_URL = setting('firebase_web_db_url');
export const FIREBASE_WEB_PROJECT_ID = setting('firebase_web_project_id');
export const FIREBASE_WEB_STORAGE_BUCKET = setting('firebase_web_storage_bucket');
export const FIREBASE_WEB_MESSAGING_SENDER_ID = setting('firebase_web_messaging_sender_id');
export const FIREBASE_WEB_APP_ID = setting('firebase_web_app_id');
export const ENV = setting('env') || 'production';
export const BUILD_TYPE = setting('build_type');
export const MOENGAGE_APP_ID = setting('moengage_app_id');
export const APP_NAME = setting('app_name');
export const STORE_LOCAL_LANG = 'ae';
export const NO_TRACKING_EMAILS = setting('no_tracking_emails')
  .split(',')
  .map(domain => domain.trim())
  .filter(Boolean);

export const MARKETPLACE_DOMAIN = setting('marketplace_domain');
export const MARKETPLACE_HOST = setting('marketplace_host');
export const BOT_PROTECTION_PATH = setting('bot_protection_path');
export const POSTING_GUIDELINES = setting('posting_guidelines');
export const SUPPORT_EMAIL = setting('support_email');
/** A build that sets none shows a number that reaches nobody. */
export const SUPPORT_PHONE = setting('support_phone') || '04 000 0000';
export const WHATSAPP_ORIGIN = setting('whatsapp_origin') || 'https://api.whatsapp.com';
export const CONSUMER_APPSTORE_LINK = setting('consumer_appstore_link');
export const CONSUMER_PLAYSTORE_LINK = setting('consumer_playstore_link');

/** Takes the place of every outside origin when set. In a browser the local back end has served the page itself. */
export const ORIGIN = setting('origin') || (isDrawnByBrowser && (isSandbox || !isWeb) ? location.origin : '');

const tutorial = (language: 'en' | 'ar') =>
  setting(`credits_tutorial_${language}`) || (isSandbox ? `${ORIGIN}/${language}/credits-tutorial/?t=` : '');

/** A start time is appended to them. Without a video nothing leads to one. */
export const YOUTUBE_WATCH_LANG_URL = { en: tutorial('en'), ar: tutorial('ar') };
