import { lateFailure, signalOfRead, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import type { Received } from '@sellvane/platform/requests/received';
import { sessionMark } from '#/core/storage';
import type { Answer } from './answers';
import { request } from './request';
import { readSession } from './session';

/** The options of a POST that changes nothing. It ends as every other read does. */
export const question = (body: object): RequestInit => ({
  method: 'POST',
  body: JSON.stringify(body),
  signal: signalOfRead(),
});

/**
 * Sends a request to the marketplace and returns the JSON body of its answer without its nulls, also when the status
 * failed: take the good ones with `answerWith`. An answer without a body reads `{success: true}`.
 *
 * Throws a `RequestError`; hand it to `useApiErrorHandler`. Once the user has signed in, signed out or chosen another
 * account, the request fails as late, whatever its answer. A read also ends when nobody waits for it any more: for that
 * it takes its address as the promise that `getBaseUrl` returns. What has a method of its own is a change, and ends only
 * by a `signal` among its options.
 */
export async function fetchNext<Body = Record<string, unknown>>(
  address: string | Promise<string>,
  options: RequestInit = {},
  headers: Record<string, string> = {},
  authenticated = true,
) {
  const { signal = options.method ? undefined : signalOfRead() } = options;
  const mark = sessionMark();
  const isSessionOn = () => mark === sessionMark();
  // A request that has waited for its turn must not leave under the next user's name.
  const session = () => {
    if (!isSessionOn()) throw lateFailure();
    return readSession();
  };
  const onBehalf = authenticated ? { session, isSessionOn } : {};
  const send = async () =>
    request({ address: await address, options: { ...options, signal }, headers, ...onBehalf });
  const body = await unlessLate(send, sessionMark);
  return body as Answer<Received<Body>>;
}
