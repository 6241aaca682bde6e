import { ExceptionContexts } from '#/core/reporting';
import { deleteKeyWithExpection } from './kept';
import { saveAccessToken, saveRefreshToken, sessionKeys } from './table';

export interface Tokens {
  refresh_token: string;
  access_token: string;
}

export function saveTokens({ refresh_token, access_token }: Tokens) {
  saveRefreshToken(refresh_token);
  saveAccessToken(access_token);
}

/** Forgets the session, for whom it acted and what it has loaded. */
export function removeTokens() {
  renewSessionMark();
  sessionKeys.forEach(key => deleteKeyWithExpection(key, ExceptionContexts.REMOVE_TOKEN_EXCEPTION));
}

let mark = 0;

/** Differs from an earlier reading once the session has ended or another account was chosen. */
export const sessionMark = () => mark;

export function renewSessionMark() {
  mark += 1;
}
