import { isWeb } from '@sellvane/platform/device';
import { ENV } from '#/core/settings';
import { GEARLOFT_SITE_STORE_KEY, SITE_STORE_KEY } from './keys';
import { storage } from './storage';

/** The last label of the marketplace's host name, such as ".com". On the web build the page itself tells it. */
export async function getSiteExtension() {
  if (!isWeb) return storage.getString(SITE_STORE_KEY);
  return ENV === 'development' ? '.red' : `.${location.hostname.split('.').pop()}`;
}

export async function setSiteExtension(extension: string) {
  storage.set(SITE_STORE_KEY, extension);
}

export const getQJSiteExtension = async () => storage.getString(GEARLOFT_SITE_STORE_KEY);

export async function setQJSiteExtension(environment: string) {
  storage.set(GEARLOFT_SITE_STORE_KEY, environment);
}
