import { getBaseUrl, LOGOUT_API_URL } from '#/core/addresses';
import { getRefreshToken } from '#/core/storage';
import { request } from './request';
import { readSession } from './session';

/** Ends the session on the server. Logout deletes the tokens while this request is still on its way, so they are taken at once. */
export async function removeDealerInfo() {
  const session = readSession();
  // A deleted account has no session left to end.
  if (!session.accessToken) return;
  const headers = { 'X-REFRESH-TOKEN': getRefreshToken() ?? '' };
  const address = await getBaseUrl(LOGOUT_API_URL);
  return request({ address, options: { method: 'POST' }, headers, session: () => session });
}
