import { ExceptionContexts } from '#/core/reporting';
import { deleteKeyWithExpection } from './kept';
import { ACCESS_TOKEN, AGENT_TYPE, QUERY_CACHE_KEY, REFRESH_TOKEN, STORAGE, TESRAK_STORE_KEY } from './keys';
import { saveAccessToken, saveRefreshToken } from './table';

export interface Tokens {
  refresh_token: string;
  access_token: string;
}

export function saveTokens({ refresh_token, access_token }: Tokens) {
  saveRefreshToken(refresh_token);
  saveAccessToken(access_token);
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

/** Forgets the session, for whom it acted and what it has loaded. */
export function removeTokens() {
  renewSessionMark();
  SESSION_KEYS.forEach(key => deleteKeyWithExpection(key, ExceptionContexts.REMOVE_TOKEN_EXCEPTION));
}

let mark = 0;

/** Differs from an earlier reading once the session has ended or another account was chosen. */
export const sessionMark = () => mark;

export function renewSessionMark() {
  mark += 1;
}
