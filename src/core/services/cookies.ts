import { phoneSystem } from '@sellvane/platform/phoneSystem';

/** Forgets every cookie, also those of the web pages that were shown inside the app. */
export const clearAll = async () => phoneSystem().clearCookies();
