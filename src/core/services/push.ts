import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { getAccessToken, setPushNotificationPayload } from '#/core/storage';
import { clearUser, onPushTap, setUser, start } from './pushSdk';

export { onPushTap, type PushTap } from './pushSdk';

/** Starts the push service and asks it to register the device. */
export const initMoengage = start;

/** Tells the push service who uses the device. */
export const registerUserToMoEngage = setUser;

export const deregisterUserToMoEngage = clearUser;

/** A device without a session must not get a former user's notifications. */
export function checkAuthKeysExistenceIfNotLogout() {
  try {
    if (!getAccessToken()) deregisterUserToMoEngage();
  } catch (error) {
    exceptionHandler(ExceptionContexts.ACCESS_TOKEN_EXCEPTION, error);
  }
}

/** Stores the next tap, until somebody can act on it. */
export function keepNextTap() {
  const stop = onPushTap(async tap => {
    checkAuthKeysExistenceIfNotLogout();
    try {
      setPushNotificationPayload(tap);
      stop();
    } catch (error) {
      exceptionHandler(ExceptionContexts.SET_PUSH_NOTIFICATION_PAYLOAD_EXCEPTION, error);
    }
  });
}

// A tap may open the app long before a session is known.
keepNextTap();
