import { lateFailure, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import type { Received } from '@sellvane/platform/requests/received';
import { sessionMark } from '#/core/storage';
import { failureOf, speaksOfFailure } from './answers';
import { request } from './request';
import { readSession } from './session';

/**
 * Sends a request to the marketplace and returns the JSON body of its answer without its nulls. Fails when that is a
 * refusal, whatever its status. An answer without a body reads `{success: true}`. The rest of the app calls it through
 * `read` and `send`.
 *
 * Once the user has signed in, signed out or chosen another account, the request fails as late, whatever its answer.
 */
export async function fetchNext<Body = Record<string, unknown>>(
  address: string | Promise<string>,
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
  const exchange = async () => request({ address: await address, options, headers, ...onBehalf });
  const { body, failedStatus } = await unlessLate(exchange, sessionMark);
  if (failedStatus || speaksOfFailure(body)) throw failureOf(body, failedStatus);
  return body as Received<Body>;
}
