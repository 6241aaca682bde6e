import { lateFailure, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import type { Received } from '@sellvane/platform/requests/received';
import { sessionMark } from '#/core/storage';
import type { Answer } from './answers';
import { request } from './request';
import { readSession } from './session';

/**
 * Sends a request to the marketplace and returns the JSON body of its answer without its nulls, also when the status
 * failed: take the good ones with `answerWith`. An answer without a body reads `{success: true}`.
 *
 * Throws a `RequestError`; hand it to `useApiErrorHandler`. Once the user has signed in, signed out or chosen another
 * account, the request fails as late, whatever its answer.
 */
export async function fetchNext<Body = Record<string, unknown>>(
  address: string,
  options: RequestInit = {},
  headers: Record<string, string> = {},
  authenticated = true,
) {
  const mark = sessionMark();
  const isSessionOn = () => mark === sessionMark();
  // A request that has waited for its turn must not leave under the next user's name.
  const session = () => {
    if (!isSessionOn()) throw lateFailure();
    return readSession();
  };
  const onBehalf = authenticated ? { session, isSessionOn } : {};
  const body = await unlessLate(() => request({ address, options, headers, ...onBehalf }), sessionMark);
  return body as Answer<Received<Body>>;
}
