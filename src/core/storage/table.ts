import { isWeb } from '@sellvane/platform/device';
import {
  anything,
  flag,
  listOf,
  mapOf,
  number,
  openRecord,
  type Reader,
  record,
  text,
  wholeRecord,
} from '@sellvane/platform/readers';
import { ExceptionContexts } from '#/core/reporting';
import { ENV } from '#/core/settings';
import { keptRecord, keptText } from './kept';
import * as keys from './keys';
import type {
  AgentAccount,
  AgentType,
  FollowedPermission,
  OpenPurchase,
  RatingPopupInfo,
  UserDetails,
} from './records';

// Everything that the dealer side keeps beyond a run of the app: what it is, and how it is read, written and deleted.
// Components follow a value with `useKept`.

const { STORAGE } = keys;

/** What ends with the session: `removeTokens` deletes these keys. */
export const sessionKeys: string[] = [];
const ofSession = (key: string) => {
  sessionKeys.push(key);
  return key;
};

export const { read: getAccessToken, write: saveAccessToken } = keptText(ofSession(keys.ACCESS_TOKEN));

export const { read: getRefreshToken, write: saveRefreshToken } = keptText(ofSession(keys.REFRESH_TOKEN), {
  write: ExceptionContexts.ASYNC_STORAGE_REFRESH_TOKEN,
});

/** The temporary token opens a new session by itself: it must never reach a log or a report. */
export const { read: getTesrakToken, write: saveTesrakTokens } = keptText(ofSession(keys.TESRAK_STORE_KEY));

export const { read: getAgentType, write: saveAgentType } = keptText<AgentType>(ofSession(keys.AGENT_TYPE));

const readAccount = openRecord({
  agent_user_id: number,
  agent_email: text,
  agent_name: text,
  permission_group_id: listOf(openRecord({ codename: text }, 'codename')),
  is_auto_agent: flag,
});

/** The chosen account and the dealer, which have functions of their own. @public */
export const {
  read: readUserDetails,
  write: writeUserDetails,
  remove: removeUserDetails,
} = keptRecord<UserDetails>(
  ofSession(STORAGE.USER_DETAILS),
  openRecord({
    current_account_with_permissions: readAccount,
    sellvane_motors_delaer_info_keys: openRecord({ agent: openRecord({ id: number, name: text }) }),
  }),
  {},
  { write: ExceptionContexts.ASYNC_STORAGE_USER_DETAILS },
);

/** The chosen account's separate copy; an empty record when there is none. @public */
export const {
  read: getCurrentAccountWithPermission,
  write: writeSeparateAccount,
  remove: removeCurrentAccount,
} = keptRecord<Partial<AgentAccount>>(
  ofSession(STORAGE.CURRENT_ACCOUNT_WITH_PERMISSIONS),
  readAccount,
  {},
  { write: ExceptionContexts.ASYNC_STORAGE_CURR_ACC_WITH_PERMISSIONS },
);

/** The emirate whose sub-domain serves the web pages; nothing stands for all of them. */
export const {
  read: getSelectedCity,
  write: setSelectedCity,
  remove: removeSelectedCity,
} = keptText(ofSession(STORAGE.SELECTED_CITY), {
  read: ExceptionContexts.GET_SELECTED_CITY_EXCEPTION,
  write: ExceptionContexts.SET_SELECTED_CITY_EXCEPTION,
  remove: ExceptionContexts.REMOVE_SELECTED_CITY_EXCEPTION,
});

/** A copy of what the session has loaded. */
export const {
  read: readQueryCache,
  write: writeQueryCache,
  remove: removeQueryCache,
} = keptText(ofSession(keys.QUERY_CACHE_KEY), {
  read: ExceptionContexts.GET_REDUX_QUERY_CACHE,
  write: ExceptionContexts.SET_REDUX_QUERY_CACHE,
  remove: ExceptionContexts.DELETE_REDUX_QUERY_CACHE,
});

// These outlive a session, so what is not for everybody says whose it is.

export const { read: getLanguagePreference, write: setLanguagePreference } = keptText<'en' | 'ar'>(
  keys.LANG_STORE_KEY,
);
/** The older name of the same. @public */
export const getLanguagePreferenceSync = getLanguagePreference;

/** The e-mail of the last sign-in with a password. @public */
export const { read: getUserEmail, write: saveUserEmail } = keptText(keys.USER_EMAIL, {
  write: ExceptionContexts.USER_EMAIL_EXCEPTION,
});

const { read: getStoredSite, write: setSiteExtension } = keptText(keys.SITE_STORE_KEY, {
  read: ExceptionContexts.SET_SITE_EXTENSION_EXCEPTION,
  write: ExceptionContexts.SET_SITE_EXTENSION_EXCEPTION,
});
export { setSiteExtension };

/** The last label of the marketplace's host name, such as ".com". On the web build the page itself tells it. */
export function getSiteExtension() {
  if (!isWeb) return getStoredSite();
  return ENV === 'development' ? '.red' : `.${location.hostname.split('.').pop()}`;
}

export const { read: getQJSiteExtension, write: setQJSiteExtension } = keptText(
  keys.GEARLOFT_SITE_STORE_KEY,
  { write: ExceptionContexts.SET_QJ_SITE_EXTENSION_EXCEPTION },
);

/** A browser has no id of its own. */
export const { read: getBrowserId, write: saveBrowserId } = keptText(keys.BROWSER_ID_KEY);

/** The account that a user has chosen last, under the user's own id. */
const accountChoice = (userId: string) =>
  keptText(userId, { write: ExceptionContexts.SET_ACCOUNT_SELECTION_ID_EXCEPTION });
export const getAccountSelectionId = (userId: string) => accountChoice(userId).read();
export const setAccountSelectionId = (userId: string, accountId: string) =>
  accountChoice(userId).write(accountId);
export const removeAccountSelectionId = (userId: string) => accountChoice(userId).remove();

const readId: Reader<number | string> = id =>
  typeof id === 'number' || typeof id === 'string' ? id : undefined;

export const { read: getReadLeads, write: saveReadLeads } = keptRecord<{ leads: (number | string)[] }>(
  STORAGE.READ_LEADS,
  record({ leads: listOf(readId) }),
  { leads: [] },
  {
    read: ExceptionContexts.GET_READ_LEADS_EXCEPTION,
    write: ExceptionContexts.SAVE_READ_LEADS_EXCEPTION,
  },
);

const readPurchase = wholeRecord({
  id: number,
  owner: text,
  kind: text,
  chosen: anything,
  things: listOf(text),
  notes: mapOf(text),
  at: number,
});

/** Purchases without an answer. `features/purchases` reads and writes them. */
export const { read: getOpenPurchases, write: saveOpenPurchases } = keptRecord<{ purchases: OpenPurchase[] }>(
  keys.OPEN_PURCHASES_KEY,
  record({ purchases: listOf(readPurchase) }),
  { purchases: [] },
  { write: ExceptionContexts.VAS_API_EXCEPTION },
);

/** When each auction profile's deposit was paid, by the profile's id. `features/auctionAccount` reads and writes it. */
export const { read: getPaidDeposits, write: savePaidDeposits } = keptRecord<Record<string, number>>(
  keys.PAID_DEPOSITS_KEY,
  mapOf(number),
  {},
  { write: ExceptionContexts.PAYMENT_FLOW_EXCEPTION },
);

/** The push that was tapped last and has not been acted on; an empty record when there is none. */
export const {
  read: getPushNotificationPayload,
  write: setPushNotificationPayload,
  remove: removePushNotificationPayload,
} = keptRecord<object>(
  STORAGE.PUSH_NOTIFICATION_PAYLOAD,
  openRecord({}),
  {},
  { remove: ExceptionContexts.SET_PUSH_NOTIFICATION_PAYLOAD_EXCEPTION },
);

// Of prompts that are shown once, or now and then.

/** By the user's e-mail address. */
export const { read: getRatingPopupInfo, write: saveRatingPopupInfo } = keptRecord<
  Record<string, RatingPopupInfo | undefined>
>(
  STORAGE.RATING_POPUP_INFO_PAYLOAD,
  mapOf(
    record({
      mainCounter: number,
      currentWeek: number,
      currentMonth: number,
      timesAWeek: number,
      onceAMonth: flag,
    }),
  ),
  {},
  { write: ExceptionContexts.SAVE_RATING_POPUP_INFO_EXCEPTION },
);

export const { read: getLeadsAnnouncementInfo, write: saveLeadsAnnouncementInfo } = keptText(
  STORAGE.LEADS_ANNOUNCEMENT_POPUP,
);

export const {
  read: getNotificationPermissions,
  write: setNotificationPreference,
  isKept: wasAskedForNotifications,
} = keptRecord<FollowedPermission>(
  keys.NOTIFICATION_PERMISSION_STORAGE_KEY,
  record({ owner: text, isAllowed: flag }),
  {},
  {
    read: ExceptionContexts.GET_NOTIFICATION_MODAL_ONCE_EXCEPTION,
    write: ExceptionContexts.SET_NOTIFICATION_MODAL_ONCE_EXCEPTION,
  },
);

const { read: readBannerState, write: setShowNotificationBanner } = keptText<'visible' | 'hidden'>(
  keys.NOTIFICATION_BANNER_VISIBLE_KEY,
  {
    read: ExceptionContexts.SET_SHOW_NOTIFICATION_BANNER_EXCEPTION,
    write: ExceptionContexts.SET_SHOW_NOTIFICATION_BANNER_EXCEPTION,
  },
);
export { setShowNotificationBanner };
export const getShowNotificationBanner = () => readBannerState() || 'visible';

// Nothing writes these two any more.
export const { remove: clearBoostPopupAccepted } = keptText(STORAGE.IS_BOOST_POPUP_GOT_KEY);
export const { remove: clearListingVisibilityTourShown } = keptText(
  STORAGE.IS_LISTING_VISIBILITY_TOUR_SHOWN_KEY,
);
