import { ExceptionContexts } from '#/core/reporting';
import { setKeyWithException } from './guarded';
import { ACCESS_TOKEN, AGENT_TYPE, QUERY_CACHE_KEY, REFRESH_TOKEN, STORAGE, TESRAK_STORE_KEY } from './keys';
import { storage } from './storage';

export interface Tokens {
  refresh_token: string;
  access_token: string;
}

export const getAccessToken = () => storage.getString(ACCESS_TOKEN);
export const getRefreshToken = () => storage.getString(REFRESH_TOKEN);

export async function saveTokens({ refresh_token, access_token }: Tokens) {
  setKeyWithException(REFRESH_TOKEN, refresh_token, ExceptionContexts.ASYNC_STORAGE_REFRESH_TOKEN);
  storage.set(ACCESS_TOKEN, access_token);
}

/** The temporary token opens a new session by itself: it must never reach a log or a report. */
export const getTesrakToken = () => storage.getString(TESRAK_STORE_KEY);

export async function saveTesrakTokens(token: string) {
  storage.set(TESRAK_STORE_KEY, token);
}

const SESSION_KEYS = [
  REFRESH_TOKEN,
  ACCESS_TOKEN,
  TESRAK_STORE_KEY,
  AGENT_TYPE,
  STORAGE.USER_DETAILS,
  STORAGE.CURRENT_ACCOUNT_WITH_PERMISSIONS,
  QUERY_CACHE_KEY,
  STORAGE.SELECTED_CITY,
];

/** Forgets the session, for whom it acted and what it has loaded. What it deletes is gone when the call returns. */
export async function removeTokens() {
  renewSessionMark();
  SESSION_KEYS.forEach(key => storage.remove(key));
}

let mark = 0;

/** Differs from an earlier reading once the session has ended or another account was chosen. */
export const sessionMark = () => mark;

export function renewSessionMark() {
  mark += 1;
}
