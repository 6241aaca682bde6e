/*
 * Supplies paths without an origin: constants for fixed routes, functions where an id or a period
 * goes in. getBaseUrl puts the host before such a path and, for rental agents, looks it up in the
 * tables of rentalPaths. Those tables repeat the spelling used here, so a mapped path that is
 * changed in one place only no longer finds its rental route and goes out as it stands.
 */
import { daysOf, type Period } from '#/core/format';

/**
 * Escapes slashes and question marks, so an id fills exactly one segment: 'a/b' becomes 'a%2Fb'.
 * Numbers are turned into strings.
 */
const id = encodeURIComponent;

/** An id as the back end and deep links give it. */
type Id = string | number;

export const LOGIN_API_URL = '/en/auth/login/';
export const LOGOUT_API_URL = '/en/auth/logout/';
export const REFRESH_TOKEN_API_URL = '/en/auth/refresh_token/';
export const AUTH_API_GOOGLE_URL = '/auth/social_auth/login/google-oauth2/';
export const AUTH_API_FACEBOOK_URL = '/auth/social_auth/login/facebook/';
export const AUTH_API_APPLE_URL = '/auth/social_auth/login/apple-id/';
export const CREATE_NEW_ACCOUNT = '/users/apps/register/';
/** A web page that opens in the browser. */
export const FORGOT_PASSWORD_URL = '/accounts/password/reset/';

/**
 * BLOCKER_SCREEN_URLS refers to this constant, so a changed path carries over to that list.
 */
export const DEALER_INFO_API_URL_V2 = '/dealer/v2/get-user-informations/';
export const GET_ACCOUNTS = '/dealer/v2/accounts/';
export const DELETE_ACCOUNT = '/dealer/v1/remove-account/';
export const SELLVANE_ACCOUNT_EMAIL_CHECK = '/dealer/v1/check_email_existence/';

export const CREATE_AUTO_AGENT = '/dealer/v1/create-autoagent/';
export const UPLOAD_DOCUMENTS = '/dealer/v1/attach-document/';
export const START_AUTO_AGENT_WORKFLOW = '/dealer/v1/move-to-autoagent/';
export const GET_USER_DOCUMENTS = '/dealer/v1/get-user-documents/';
export const GET_AUCTION_PACKAGES = '/dealer/v1/auction_profile/get_auction_deposits/';
export const CREATE_AUCTION_PROFILE = '/dealer/v1/auction_profile/';
/**
 * The same path as CREATE_AUCTION_PROFILE, so the path alone does not tell creating from updating.
 */
export const UPDATE_AUCTION_PROFILE = '/dealer/v1/auction_profile/';
export const GET_AUCTION_AGREEMENT = '/dealer/v1/get-latest-agreement/';
export const SIGN_AUCTION_AGREEMENT = '/dealer/v1/agreement/sign/';

export const LISTING_API_URL_V2 = '/dealer/v2/listing/';
/**
 * For rental agents this version and V2 both lead to /rental/v1/listing/.
 */
export const LISTING_API_URL_V3 = '/dealer/v3/listing/';
/**
 * The first pattern in rentalPaths matches this shape. Listing 7 gives
 * /dealer/v2/listing/7/details/, which becomes /rental/v1/listing/7/ for a rental agent. The
 * pattern takes the id as everything up to the next slash, which works because an encoded id
 * contains none.
 */
export const LISTING_DETAILS_API_URL_V2 = (listing: Id) => `/dealer/v2/listing/${id(listing)}/details/`;
export const LISTING_VISIBILITY_API_URL = (listing: Id) => `/dealer/v1/listing/${id(listing)}/visibility/`;
export const LISTING_VAS_HISTORY_API_URL = (listing: Id) => `/dealer/v1/listing/${id(listing)}/vas-history/`;
export const FACET_API_URL = '/dealer/v1/listing/facet/';
export const LISTING_SUMMARY_API_URL = '/dealer/v1/agent/listing-summary/';

export const PREMIUM_URL = '/api/v2/used-cars/listings/premium/';
export const FEATURE_URL = '/api/v2/used-cars/listings/feature/';
export const REFRESH_URL = '/api/v2/used-cars/listings/refresh/';
export const DELETE_URL = '/api/v2/used-cars/listings/delete/';
/**
 * Neither this path nor DEACTIVATE_URL has a rental entry, so both reach the back end unchanged
 * for every kind of agent, unlike the four above.
 */
export const ACTIVATE_URL = '/api/v2/used-cars/listings/unpause/';
export const DEACTIVATE_URL = '/api/v2/used-cars/listings/pause/';

// The same products for accounts with one package.
export const OPS_PREMIUM_URL = '/dealer/vas/v1/premium/';
/**
 * Ends in "featured", where FEATURE_URL has "feature"; the rental table leads both to one path.
 */
export const OPS_FEATURE_URL = '/dealer/vas/v1/featured/';
export const OPS_REFRESH_URL = '/dealer/vas/v1/refresh/';
/**
 * Equal to ACTIVATE_URL, so one route serves both kinds of account.
 */
export const OPS_ACTIVATE_URL = '/api/v2/used-cars/listings/unpause/';
export const OPS_AUTO_VAS_URL = '/dealer/v2/auto-vas/';
export const OPS_VAS_CREDIT_INFO = '/dealer/v2/credits-required/';

export const COTD_CAN_BE_COTD_API_URL = (listing: Id) => `/dealer/v1/listing/${id(listing)}/can-be-cotd/`;
export const COTD_BOOKING_SLOTS_API_URL = (listing: Id) => `/dealer/v1/listing/${id(listing)}/cotd-slots/`;
export const COTD_BOOK_SLOT_API_URL = (listing: Id) => `/dealer/v1/listing/${id(listing)}/book-cotd-slot/`;

export const LEADS_LPV_API_URL = '/dealer/v1/leads/lpv/';
export const LEADS_DPV_API_URL = '/dealer/v1/leads/dpv/';
export const LEADS_CALL_TRACKING_URL = '/dealer/v2/leads/calltrackings/';
export const LEADS_CALL_RECORDING_URL = (call: Id) => `/dealer/v1/leads/calltrackings/${id(call)}/stream/`;

export const CREDITS_CALCULATOR_FIELD_OPTIONS = '/dealer/v2/credit-calculator-field-options/';
export const CREDITS_CALCULATOR_GET = '/dealer/v2/credit-calculator/';
export const FETCH_TRIMS = (category: Id) => `/m/api/v5/classified/category/${id(category)}/children/`;
export const CREDITS_CONSUMPTION_HISTORY = '/dealer/v2/credits-consumption/';
/**
 * Has a rental entry of its own. The lookup compares the whole route up to the question mark, so
 * the entry for the shorter consumption path does not apply to it.
 */
export const CREDIT_CONSUMPTION_EXPORT_URL = '/dealer/v2/credits-consumption/export/';

export const PHOTOGRAPHY_BOOKING_CITIES_CREDITS_URL = '/dealer/v2/photography-booking-cities-credits/';
export const PHOTOGRAPHY_BOOKING_DATA_URL = '/dealer/v2/photography-booking/';
/**
 * Equal to PHOTOGRAPHY_BOOKING_DATA_URL; code that compares paths cannot tell the two apart.
 */
export const POST_SPIN_PHOTOGRAPHY_BOOKING_URL = '/dealer/v2/photography-booking/';

export const PERMISSION_GROUPS = '/dealer/v1/groups/';
export const GET_EMPLOYEES = '/dealer/v1/accounts/employee_list/';
export const ADD_EMPLOYEE_USER = '/dealer/v1/accounts/attach_employee/';
export const UPDATE_EMPLOYEE_USER = '/dealer/v1/accounts/update_employee/';
export const DELETE_EMPLOYEE_USER = '/dealer/v1/accounts/detach_employee/';

/**
 * The service and version prefix of all the notification paths below.
 */
const NOTIFICATIONS = '/svc/notification-scheduler/api/v1';
export const NOTIFICATIONS_FETCH = `${NOTIFICATIONS}/notifications/`;
export const NOTIFICATIONS_UNREAD_COUNT = `${NOTIFICATIONS}/notifications/count/`;
export const NOTIFICATIONS_MARK_AS_SEEN = `${NOTIFICATIONS}/notifications/mark-as-seen/`;
export const NOTIFICATIONS_MARK_AS_READ = `${NOTIFICATIONS}/notifications/mark-as-read/`;
/**
 * The query is already begun here, so a further parameter has to be joined with '&'. The update
 * path is the same route without these filters.
 */
export const GET_NOTIFICATION_PREFERENCE_URL = `${NOTIFICATIONS}/notification/preferences/?section=motors&notification_type=push&channel=dealerapp`;
export const UPDATE_NOTIFICATION_PREFERENCE_URL = `${NOTIFICATIONS}/notification/preferences/`;

/** Without these answers the app has nothing to show: their failures end on the crash screen. */
export const BLOCKER_SCREEN_URLS = [DEALER_INFO_API_URL_V2];

/**
 * Returns the query without its question mark, which the callers add. The dates go in unencoded,
 * so daysOf has to give text that fits a query as it is.
 */
function datesOf(period: Period) {
  const { startDate, endDate } = daysOf(period);
  return `start_date=${startDate}&end_date=${endDate}`;
}

/** The figures of one listing, or of the whole agency without an id. */
const performanceOf = (listingId?: string | null) =>
  `/dealer/v2/${listingId ? `listing/${encodeURIComponent(listingId)}` : 'agent'}/performance/`;

/**
 * Listing '7' gives /dealer/v2/listing/7/performance/ and null gives
 * /dealer/v2/agent/performance/, each followed by the dates. An empty id counts as none.
 */
export const PERFORMANCE_API_URL = (listingId: string | null, period: Period) =>
  `${performanceOf(listingId)}?${datesOf(period)}`;
/**
 * Carries no dates. Since export/ continues the path, a query can only be added after it.
 */
export const PERFORMANCE_EXPORT_API_URL = (listingId?: string | null) => `${performanceOf(listingId)}export/`;

export const LEADERBOARD_API_URL = (period: Period) => `/dealer/v2/leads/leaderboard/?${datesOf(period)}`;
export const LEADERBOARD_EXPORT_API_URL = '/dealer/v2/leads/leaderboard/export/';
