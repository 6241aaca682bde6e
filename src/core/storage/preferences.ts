import { LANG_STORE_KEY, STORAGE, USER_EMAIL } from './keys';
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
