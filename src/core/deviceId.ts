import { isAndroid, isDrawnByBrowser } from '@sellvane/platform/device';
import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { storage } from './storage';

const BROWSER_ID = 'device-id';

/** Tells this device from others. A browser has no id of its own, so it is given one that it keeps. */
export function getDeviceId(): string {
  if (isAndroid && !isDrawnByBrowser) return Application.getAndroidId();
  const kept = storage.getString(BROWSER_ID);
  if (kept) return kept;
  const id = randomUUID();
  storage.set(BROWSER_ID, id);
  return id;
}
