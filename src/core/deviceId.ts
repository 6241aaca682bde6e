import { isAndroid, isDrawnByBrowser } from '@sellvane/platform/device';
import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getBrowserId, saveBrowserId } from './storage';

/** Tells this device from others. A browser has no id of its own, so it is given one that it keeps. */
export function getDeviceId(): string {
  if (isAndroid && !isDrawnByBrowser) return Application.getAndroidId();
  if (!getBrowserId()) saveBrowserId(randomUUID());
  return getBrowserId()!;
}
