import { isLate, lateFailure, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { kindOfAnswer } from '@sellvane/platform/requests/RequestError';
import { getBaseUrl, LOGIN_API_URL, REFRESH_TOKEN_API_URL } from '#/core/addresses';
import { getAccessToken, getRefreshToken, getTesrakToken, saveTokens, type Tokens } from '#/core/storage';
import { botProtectionHeaders } from './botProtection';
import { readClaims } from './claims';
import { loggedOutError, unknownError } from './errors';
import { fetchWhole } from './fetchWhole';
import { createGate } from './gate';
import { readSession } from './session';
import { USER_AGENT } from './userAgent';

const gate = createGate();
export const unblockRefreshApi = gate.open;

/**
 * Exchanges the refresh token for a new pair and returns the access token. One at a time: each uses the refresh token
 * that the one before it has stored. The address is that of the request which needs it, for the failure's text.
 *
 * The session counts as lost only when the back end refused both the refresh and the re-login. Without an answer the
 * request fails and the tokens stay: a weak signal must not sign anybody out.
 */
export async function refreshToken(address = '') {
  while (gate.isShut()) await gate.opened();
  gate.shut();
  try {
    return await inNoOtherTab(() => renew(address));
  } finally {
    unblockRefreshApi();
  }
}

/** What keeps the tabs of a browser apart. Phones have no tabs, and old browsers no locks. */
const tabLocks = () => globalThis.navigator?.locks;

/**
 * The tabs of a browser share one session. Of two that renew it at once, one is refused: with an old temporary token it
 * would take the session for lost, and end it for both.
 */
async function inNoOtherTab(step: () => Promise<string>): Promise<string> {
  const user = userOfSession();
  const stepForUser = async () => {
    if (userOfSession() !== user) throw lateFailure();
    return step();
  };
  return tabLocks()?.request('session-renewal', stepForUser) ?? stepForUser();
}

async function renew(address: string) {
  const user = userOfSession();
  const isSameUser = () => user !== undefined && userOfSession() === user;
  try {
    const used = getRefreshToken();
    if (!used) throw loggedOutError(address);

    // After a logout a new pair would bring the old session back, and the temporary token may be the next user's.
    // The access token tells: of each pair it is stored last. That of another tab may show only after its refresh token has
    // been used here: then the pair that this one has brought is the newest.
    const ask = async (request: TokenRequest) => {
      const before = getAccessToken();
      const result = await settle(request);
      if (getAccessToken() !== before && !(result.tokens && isSameUser())) throw lateFailure();
      return result;
    };
    const refresh = await ask(() => requestRefresh(used));
    const result = refresh.tokens ? refresh : await ask(loginRetry);

    if (result.tokens) {
      saveTokens(result.tokens);
      return result.tokens.access_token;
    }
    const failure = refresh.failure ?? result.failure;
    if (failure) throw failure;
    // Another tab may have renewed it just before. Browsers can hand over the lock before they show what was stored.
    if (tabLocks()) await unlessLate(() => new Promise(shown => setTimeout(shown, 1000)), getAccessToken);
    throw loggedOutError(address);
  } catch (failure) {
    // The tabs of a browser share one session, and another one has renewed it.
    if (isLate(failure) && isSameUser()) return getAccessToken()!;
    throw failure;
  }
}

const userOfSession = () => readClaims()?.user_data?.user_id;

type TokenRequest = () => Promise<Tokens | null>;

/** Neither tokens nor a failure: the back end refused. */
async function settle(request: TokenRequest): Promise<{ tokens?: Tokens | null; failure?: unknown }> {
  try {
    return { tokens: await request() };
  } catch (failure) {
    return { failure };
  }
}

async function requestRefresh(token: string) {
  return requestTokens(REFRESH_TOKEN_API_URL, {
    headers: {
      'X-REFRESH-TOKEN': token,
      'User-Agent': USER_AGENT,
      ...(await botProtectionHeaders()),
      ...readSession().account,
    },
  });
}

/** Signs in anew with the temporary token, if there is one. */
async function loginRetry() {
  const token = getTesrakToken();
  if (!token) return null;
  const body = new FormData();
  body.append('tesrak_token', token);
  return requestTokens(LOGIN_API_URL, { body });
}

async function requestTokens(path: string, options: RequestInit): Promise<Tokens | null> {
  const { response, json, text } = await fetchWhole(await getBaseUrl(path), { method: 'POST', ...options });
  // A back end in trouble or under load has not refused anything, and a proxy's page is not its answer.
  if (kindOfAnswer(response.status, text) === 'trouble') throw unknownError(response.status, text);
  const { access_token, refresh_token } = Object(json) as Partial<Tokens>;
  return response.ok && access_token && refresh_token ? { access_token, refresh_token } : null;
}
