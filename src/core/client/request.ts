import { type FailureKind, kindOf } from '@sellvane/platform/requests/RequestError';
import {
  BLOCKER_SCREEN_URLS,
  CREATE_NEW_ACCOUNT,
  DELETE_ACCOUNT,
  LOGIN_API_URL,
  LOGOUT_API_URL,
} from '#/core/addresses';
import { currentLanguage } from '#/core/texts';
import { botProtectionHeaders } from './botProtection';
import { blockerError, loggedOutError } from './errors';
import { createGate } from './gate';
import { hitApi } from './hitApi';
import type { Session } from './session';
import { USER_AGENT } from './userAgent';

interface Request {
  address: string;
  options?: RequestInit;
  headers?: Record<string, string>;
  /** Reads the session as late as possible, so that a waiting request goes out with the newest token. None: unauthenticated. */
  session?: () => Session;
  /** While it says yes, an expired token is renewed and the request repeated. */
  isSessionOn?: () => boolean;
}

const gate = createGate();
/** Milliseconds for which a request holds others up. One that is never answered would keep every screen empty. */
const LONGEST_HOLD = 3000;
export const unblockFetch = gate.open;

export async function request({ address, options = {}, headers = {}, session, isSessionOn }: Request) {
  await passGate(address);
  const patience = setTimeout(unblockFetch, LONGEST_HOLD);
  try {
    return await hitApi({
      address,
      options,
      headers: await buildHeaders(address, options.body, headers, session),
      isSessionOn,
    });
  } catch (failure) {
    throw isBlocking(address, failure) ? blockerError(failure) : failure;
  } finally {
    clearTimeout(patience);
    unblockFetch();
  }
}

const concerns = (address: string, paths: string[]) => paths.some(path => address.includes(path));

/**
 * Requests that come while another is under way wait until any of them ends, or for `LONGEST_HOLD`. Signing in or out
 * waits a second; signing up does not wait at all.
 */
async function passGate(address: string) {
  if (gate.isShut()) {
    if (concerns(address, [LOGIN_API_URL, LOGOUT_API_URL])) {
      unblockFetch();
      await new Promise(goOn => setTimeout(goOn, 1000));
      unblockFetch();
    } else if (!concerns(address, [CREATE_NEW_ACCOUNT])) {
      await gate.opened();
    }
  }
  gate.shut();
}

async function buildHeaders(
  address: string,
  body: RequestInit['body'],
  extra: Record<string, string>,
  readSession?: () => Session,
) {
  const headers: Record<string, string> = {
    'User-Agent': USER_AGENT,
    ...extra,
    ...(await botProtectionHeaders()),
  };
  if (readSession) {
    const { accessToken, account } = readSession();
    if (!accessToken) throw loggedOutError(address);
    headers['Content-Type'] ??= 'application/json';
    headers['Accept-Language'] = currentLanguage;
    headers['X-Access-Token'] = accessToken;
    // An employee who leaves deletes their own account, never the agency's.
    if (!concerns(address, [DELETE_ACCOUNT])) Object.assign(headers, account);
  }
  // A form names its own type, with the boundary that separates its fields.
  if (body instanceof FormData) delete headers['Content-Type'];
  return headers;
}

/** Failures that say what is wrong with the account, or that concern nobody any more. */
const TELLING: (FailureKind | undefined)[] = ['hibernated', 'permissionsChanged', 'loggedOut', 'late'];

const isBlocking = (address: string, failure: unknown) =>
  concerns(address, BLOCKER_SCREEN_URLS) && !TELLING.includes(kindOf(failure));
