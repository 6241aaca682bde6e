import { triggerEvent } from '../Analytics/triggerEvent';
import { ConfigManager } from '../Config/ConfigManager';
import { appendParamsInUrl, type Params } from './appendParamsInUrl';
import { isNetworkAvailable } from './isNetworkAvailable';
import type { Method } from './methods';
import { getNetworkState } from './networkState';
import { RequestFailure, type Answer, type FailureBody } from './RequestFailure';
import { SessionHeaders } from './sessionHeaders';
import { showConnectionAlert } from './showConnectionAlert';

const TIME_LIMIT = 90_000;

/** Sends one request to the back office. Any answer but a good one rejects with a `RequestFailure`. */
export async function performRequest<Body = unknown>(
  method: Method,
  address: string,
  body?: unknown,
  useAuthToken = false,
  params?: Params,
  report401 = false,
  useDefaultButton = true,
  buttonText = 'Ok',
): Promise<Answer<Body>> {
  const url = appendParamsInUrl(address, params);
  if (!isNetworkAvailable(await getNetworkState())) {
    await showConnectionAlert(useDefaultButton ? 'Ok' : buttonText);
    throw new RequestFailure('Not connected to internet', { networkRetry: true });
  }
  const answer = await send(method, url, body, credentialsFor(url, useAuthToken));
  if (answer.status >= 200 && answer.status < 300) return answer as Answer<Body>;
  if (answer.status === 401 && report401) triggerEvent('Got_401', { url });
  throw new RequestFailure(`Request failed with status ${answer.status}`, {
    response: answer as Answer<FailureBody | undefined>,
  });
}

/** Tokens are for the back office alone: other servers are called through this client too. */
function credentialsFor(url: string, useAuthToken: boolean): Record<string, string> {
  const { GEARLOFT_API_URL, AUCTION_AUTH_TOKEN } = ConfigManager;
  if (!GEARLOFT_API_URL || !url.startsWith(GEARLOFT_API_URL)) return {};
  return useAuthToken ? { 'auth-token': AUCTION_AUTH_TOKEN } : { ...SessionHeaders };
}

async function send(method: Method, url: string, body: unknown, credentials: Record<string, string>) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const response = await fetch(url, {
      method,
      headers: body === undefined ? credentials : { ...credentials, 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: limit.signal,
    });
    const headers: Record<string, string> = {};
    response.headers.forEach((value, name) => {
      headers[name.toLowerCase()] = value;
    });
    return { status: response.status, headers, data: parse(await response.text()) };
  } catch (failure) {
    throw new RequestFailure(limit.signal.aborted ? 'No answer in time' : String(failure));
  } finally {
    clearTimeout(timer);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
