import { ExceptionContexts } from '#/core/reporting';
import { getRecord, setKeyWithException } from './guarded';
import { NOTIFICATION_BANNER_VISIBLE_KEY, NOTIFICATION_PERMISSION_STORAGE_KEY, STORAGE } from './keys';
import { storage } from './storage';

// What the app remembers of prompts that it shows once, or now and then. Whoever shows a prompt composes its text.

export const getRatingPopupInfo = () => storage.getString(STORAGE.RATING_POPUP_INFO_PAYLOAD);
export const saveRatingPopupInfo = (info: string) =>
  setKeyWithException(
    STORAGE.RATING_POPUP_INFO_PAYLOAD,
    info,
    ExceptionContexts.SAVE_RATING_POPUP_INFO_EXCEPTION,
  );

export const getLeadsAnnouncementInfo = () => storage.getString(STORAGE.LEADS_ANNOUNCEMENT_POPUP);

export async function saveLeadsAnnouncementInfo(info: string) {
  storage.set(STORAGE.LEADS_ANNOUNCEMENT_POPUP, info);
}

interface FollowedPermission {
  /** Whose settings follow it. The key outlives a sign-out, since the device is asked only once. */
  owner: string;
  isAllowed: boolean;
}

/** How the system's permission stood when this user's settings last followed it. Nothing when they never did on this device. */
export function getNotificationPermissions(user: string) {
  const { owner, isAllowed } = getRecord<FollowedPermission>(NOTIFICATION_PERMISSION_STORAGE_KEY);
  return owner === user ? isAllowed : undefined;
}

export const setNotificationPreference = (isAllowed: boolean, owner: string) =>
  setKeyWithException(
    NOTIFICATION_PERMISSION_STORAGE_KEY,
    JSON.stringify({ owner, isAllowed } satisfies FollowedPermission),
    ExceptionContexts.SET_NOTIFICATION_MODAL_ONCE_EXCEPTION,
  );

export const getShowNotificationBanner = () => storage.getString(NOTIFICATION_BANNER_VISIBLE_KEY);
export const setShowNotificationBanner = (visibility: 'visible' | 'hidden') =>
  setKeyWithException(
    NOTIFICATION_BANNER_VISIBLE_KEY,
    visibility,
    ExceptionContexts.SET_SHOW_NOTIFICATION_BANNER_EXCEPTION,
  );

export async function clearBoostPopupAccepted() {
  storage.remove(STORAGE.IS_BOOST_POPUP_GOT_KEY);
}

export async function clearListingVisibilityTourShown() {
  storage.remove(STORAGE.IS_LISTING_VISIBILITY_TOUR_SHOWN_KEY);
}

/** The push that was tapped last and has not been acted on; an empty record when there is none. */
export const getPushNotificationPayload = async () =>
  getRecord<Record<string, unknown>>(STORAGE.PUSH_NOTIFICATION_PAYLOAD);

export async function setPushNotificationPayload(payload: object) {
  storage.set(STORAGE.PUSH_NOTIFICATION_PAYLOAD, JSON.stringify(payload));
}

export async function removePushNotificationPayload() {
  storage.remove(STORAGE.PUSH_NOTIFICATION_PAYLOAD);
}
