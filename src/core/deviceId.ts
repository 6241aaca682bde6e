import { isDrawnByBrowser, isIOS } from '@sellvane/platform/device';
import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getBrowserId, saveBrowserId } from './storage';

const readOwnId = () => (isIOS ? Application.getIosIdForVendorAsync() : Application.getAndroidId());

/** Tells this device from others. One without an id of its own, such as a browser, is given one that it keeps. */
export async function getDeviceId(): Promise<string> {
  const ownId = isDrawnByBrowser ? null : await readOwnId();
  if (ownId) return ownId;
  if (!getBrowserId()) saveBrowserId(randomUUID());
  return getBrowserId()!;
}
