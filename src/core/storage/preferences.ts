import { isWeb } from '@sellvane/platform/device';
import { ENV } from '#/core/settings';
import { GEARLOFT_SITE_STORE_KEY, LANG_STORE_KEY, SITE_STORE_KEY, STORAGE, USER_EMAIL } from './keys';
import { storage } from './storage';

export const getLanguagePreferenceSync = () => storage.getString(LANG_STORE_KEY);
export const getLanguagePreference = async () => getLanguagePreferenceSync();

export async function setLanguagePreference(language: 'en' | 'ar') {
  storage.set(LANG_STORE_KEY, language);
}

/** The e-mail of the last sign-in with a password. @public */
export const getUserEmail = async () => storage.getString(USER_EMAIL);

/** The emirate whose sub-domain serves the web pages; nothing stands for all of them. */
export const getSelectedCity = async () => storage.getString(STORAGE.SELECTED_CITY);

export async function setSelectedCity(city: string) {
  storage.set(STORAGE.SELECTED_CITY, city);
}

export async function removeSelectedCity() {
  storage.remove(STORAGE.SELECTED_CITY);
}

/** The JSON text of `{leads: ids}`. */
export const getReadLeads = async () => storage.getString(STORAGE.READ_LEADS);

export async function saveReadLeads(leads: (number | string)[]) {
  storage.set(STORAGE.READ_LEADS, JSON.stringify({ leads }));
}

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
