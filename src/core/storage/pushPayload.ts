import { STORAGE } from './keys';
import { storage } from './storage';

/** The push that was tapped last and has not been acted on; an empty record when there is none. */
export const getPushNotificationPayload = async () =>
  JSON.parse(storage.getString(STORAGE.PUSH_NOTIFICATION_PAYLOAD) || '{}') as Record<string, unknown>;

export async function setPushNotificationPayload(payload: object) {
  storage.set(STORAGE.PUSH_NOTIFICATION_PAYLOAD, JSON.stringify(payload));
}

export async function removePushNotificationPayload() {
  storage.remove(STORAGE.PUSH_NOTIFICATION_PAYLOAD);
}
