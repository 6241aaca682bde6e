import { deviceOS, isAndroid } from '@sellvane/platform/device';
import { newestOnly } from '@sellvane/platform/requests/lateAnswers';
import { randomUUID } from 'expo-crypto';
import {
  AUTH_API_APPLE_URL,
  AUTH_API_FACEBOOK_URL,
  AUTH_API_GOOGLE_URL,
  getBaseUrl,
  LOGIN_API_URL,
  LOGOUT_API_URL,
} from '#/core/addresses';
import { POSTRIX_ANDROID_SECRET, POSTRIX_IOS_SECRET } from '#/core/settings';
import { getRefreshToken, removeTokens, saveTesrakTokens, saveTokens, type Tokens } from '#/core/storage';
import { fetchNext } from './fetchNext';
import { request } from './request';
import { readSession } from './session';

export const SOCIAL_PLATFORMS = { GOOGLE: 'google', FACEBOOK: 'facebook', APPLE: 'apple' } as const;
export type SocialPlatform = (typeof SOCIAL_PLATFORMS)[keyof typeof SOCIAL_PLATFORMS];

const SOCIAL_PATHS: Record<SocialPlatform, string> = {
  google: AUTH_API_GOOGLE_URL,
  facebook: AUTH_API_FACEBOOK_URL,
  apple: AUTH_API_APPLE_URL,
};

type SignInAnswer = Partial<Tokens> & { token?: string };

/** Signs in with a password. Fails with the answer itself when it brings no session. Never report that answer: it may hold a token. */
export async function login(username: string, password: string) {
  removeTokens();
  await startSession(LOGIN_API_URL, formOf({ username, password }));
}

interface SocialLogin {
  email: string;
  /** What the provider gave as proof. */
  accessToken: string;
  platform: SocialPlatform;
}

/** Signs in with the proof of a social provider. Fails as `login` does. */
export async function socialLogins({ email, accessToken, platform }: SocialLogin) {
  removeTokens();
  const path = SOCIAL_PATHS[platform];
  if (!path) throw new Error('Define platform');
  await startSession(path, formOf({ email, access_token: accessToken }));
}

const newest = newestOnly();

/**
 * Ends the sign-in that is under way; the next one does so too. Its late answer would not only come to nobody: a browser
 * takes the cookie, by which the web pages would know another dealer than the app.
 */
export const giveUpSignIn = newest.end;

async function startSession(path: string, form: FormData) {
  const answer = await newest(signal => slvLogin(path, form, signal));
  const { token, access_token, refresh_token } = answer as SignInAnswer;
  if (token && typeof token === 'string') saveTesrakTokens(token);
  if (!access_token || !refresh_token) throw answer;
  saveTokens({ access_token, refresh_token });
}

/** Posts a sign-in form. The back end takes it only with a temporary token that was fetched just before. */
async function slvLogin(path: string, form: FormData, signal: AbortSignal) {
  const answer = (await fetchTempTesrakToken(signal)) as SignInAnswer;
  if (!answer.token) throw answer;
  form.append('token', answer.token);
  return postForm(path, form, signal);
}

const fetchTempTesrakToken = (signal: AbortSignal) =>
  postForm(
    LOGIN_API_URL,
    formOf({
      Secret: isAndroid ? POSTRIX_ANDROID_SECRET : POSTRIX_IOS_SECRET,
      IMEI: randomUUID(),
      CountryID: '4',
      ConsumerID: deviceOS,
    }),
    signal,
  );

const postForm = (path: string, body: FormData, signal: AbortSignal) =>
  fetchNext<SignInAnswer>(
    getBaseUrl(path),
    { method: 'POST', body, signal },
    { 'User-Agent': 'sellvane' },
    false,
  );

function formOf(fields: Record<string, string>) {
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(name, value));
  return form;
}

/** Ends the session on the server. Logout deletes the tokens while this request is still on its way, so they are taken at once. */
export async function removeDealerInfo() {
  const session = readSession();
  // A deleted account has no session left to end.
  if (!session.accessToken) return;
  const headers = { 'X-REFRESH-TOKEN': getRefreshToken() ?? '' };
  const address = await getBaseUrl(LOGOUT_API_URL);
  return request({ address, options: { method: 'POST' }, headers, session: () => session });
}
