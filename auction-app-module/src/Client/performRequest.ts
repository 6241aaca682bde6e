import { isIOS } from '@sellvane/platform/device';
import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { readAnswer } from '@sellvane/platform/requests/readAnswer';
import type { Received } from '@sellvane/platform/requests/received';
import { kindOfAnswer, RequestError } from '@sellvane/platform/requests/RequestError';
import { triggerEvent } from '../Analytics/triggerEvent';
import { ConfigManager } from '../Config/ConfigManager';
import { getCurrentSession } from '../Session/currentSession';
import { getNetworkState } from './networkState';
import { SessionHeaders } from './sessionHeaders';
import { isNetworkAvailable, offlineFailure, showConnectionAlert } from './showConnectionAlert';

const TIME_LIMIT = 90_000;

export interface Answer<Body = unknown> {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  data: Body;
}

/**
 * Sends one request to the back office. Any answer but a good one rejects with a `RequestError`. When the auction
 * session ends meanwhile, it fails as late: unsent, if it had not left yet.
 */
export async function performRequest<Body = unknown>(
  method: Method,
  address: string,
  body?: unknown,
  useAuthToken = false,
  params?: Params,
  report401 = false,
  useDefaultButton = true,
  buttonText = 'Ok',
): Promise<Answer<Received<Body>>> {
  const url = appendParamsInUrl(address, params);
  await requireNetwork(useDefaultButton ? 'Ok' : buttonText);
  const answer = await unlessLate(
    () =>
      useAuthToken ? send(method, url, body, credentialsFor(url, true)) : sendInSession(method, url, body),
    getCurrentSession,
  );
  if (answer.status === 401 && report401) triggerEvent('Got_401', { url });
  return requireGood<Body>(answer);
}

/** Reads what is the same for every user, so that its answer outlasts a session. */
export async function performPublicRequest<Body = unknown>(url: string, { withSession = false } = {}) {
  await tellIfOffline('Ok');
  return requireGood<Body>(await send(GET, url, undefined, withSession ? credentialsFor(url, false) : {}));
}

/** Fails when the phone is offline, once the user has closed the alert about it. */
export const requireNetwork = (button = 'Ok') => unlessLate(() => tellIfOffline(button), getCurrentSession);

async function tellIfOffline(button: string) {
  if (isNetworkAvailable(await getNetworkState())) return;
  await showConnectionAlert(button);
  throw offlineFailure();
}

function requireGood<Body>(response: Answer) {
  const { status, data } = response;
  const kind = kindOfAnswer(status, data);
  if (status >= 200 && status < 300 && kind !== 'trouble') return response as Answer<Received<Body>>;
  throw new RequestError(kind, `Request failed with status ${status}`, { status, body: data });
}

/** Tokens are for the back office alone: other servers are called through this client too. */
function credentialsFor(url: string, useAuthToken: boolean): Record<string, string> {
  const { GEARLOFT_API_URL, AUCTION_AUTH_TOKEN } = ConfigManager;
  if (!GEARLOFT_API_URL || !url.startsWith(GEARLOFT_API_URL)) return {};
  return useAuthToken ? { 'auth-token': AUCTION_AUTH_TOKEN } : { ...SessionHeaders };
}

/**
 * The back office ends a session after a while, though the tab may still be open. It ignores what is sent in an ended
 * session. So once the same dealer is signed on again, even a bid can safely be sent a second time.
 */
async function sendInSession(method: Method, url: string, body: unknown) {
  const session = getCurrentSession();
  const answer = await send(method, url, body, credentialsFor(url, false));
  if (answer.status !== 401 || !session.signOnAgain) return answer;
  await session.signOnAgain();
  return session === getCurrentSession() ? send(method, url, body, credentialsFor(url, false)) : answer;
}

async function send(method: Method, url: string, body: unknown, credentials: Record<string, string>) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const response = await fetch(isIOS ? withoutBrackets(url) : url, {
      method,
      headers: body === undefined ? credentials : { ...credentials, 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: limit.signal,
    });
    const headers: Record<string, string> = {};
    response.headers.forEach((value, name) => {
      headers[name.toLowerCase()] = value;
    });
    const { json, text } = await readAnswer(response);
    return { status: response.status, headers, data: json ?? text };
  } catch (failure) {
    throw limit.signal.aborted
      ? new RequestError('timeout', 'No answer in time')
      : new RequestError('cut', String(failure));
  } finally {
    clearTimeout(timer);
  }
}

/** An iPhone encodes an address with brackets by itself, and so a second time what was already encoded in it. */
const withoutBrackets = (url: string) => url.replace(/[[\]]/g, encodeURIComponent);

export type Params = Map<string, string | number>;

/** Keys go out as they stand: the back office expects its brackets unencoded. */
export function appendParamsInUrl(address: string, params?: Params) {
  if (!params?.size) return address;
  return `${address}?${Array.from(params, ([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
}

export const POST = 'POST';
export const GET = 'GET';
export const PUT = 'PUT';
export const DELETE = 'DELETE';

export type Method = typeof POST | typeof GET | typeof PUT | typeof DELETE;
