export const ACCESS_TOKEN = 'access_token';
export const REFRESH_TOKEN = 'refresh_token';
export const TESRAK_STORE_KEY = 'sellvane_tesrak_token';
export const AGENT_TYPE = '@agenttype';
export const LANG_STORE_KEY = '@appLanguage';
export const USER_EMAIL = '@ziredoDedLoginEmail';
export const SITE_STORE_KEY = '@appSiteExtension';
export const GEARLOFT_SITE_STORE_KEY = '@gearsloftSiteExtension';
export const NOTIFICATION_PERMISSION_STORAGE_KEY = 'notification-permission';
export const NOTIFICATION_BANNER_VISIBLE_KEY = 'notification-banner-visible';
export const QUERY_CACHE_KEY = 'REACT_QUERY_OFFLINE_CACHE';
export const OPEN_PURCHASES_KEY = 'open-purchases';
export const PAID_DEPOSITS_KEY = 'paid-deposits';
export const BROWSER_ID_KEY = 'device-id';

export const STORAGE = {
  USER_DETAILS: 'userDetails',
  CURRENT_ACCOUNT_WITH_PERMISSIONS: 'current_account_with_permissions',
  PUSH_NOTIFICATION_PAYLOAD: 'push_notification_payload',
  RATING_POPUP_INFO_PAYLOAD: 'rating_popup_info_payload',
  LEADS_ANNOUNCEMENT_POPUP: 'leads_announcement_popup',
  SELECTED_CITY: 'selected_city',
  READ_LEADS: 'read_leads',
  IS_BOOST_POPUP_GOT_KEY: 'boost_popup_got',
  IS_LISTING_VISIBILITY_TOUR_SHOWN_KEY: 'listing_visibility_tour',
} as const;
