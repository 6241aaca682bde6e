import type { Answer } from './answers';
import { request } from './request';
import { readSession } from './session';

/**
 * Sends a request to the marketplace and returns the JSON body of its answer, also when the status failed: take the
 * good ones with `answerWith` or tell them apart with `isFailedAnswer`. An answer without a body reads `{success: true}`.
 *
 * Throws errors whose message begins with a word of `ERRORS`; hand them to `useApiErrorHandler`.
 */
export const fetchNext = async <Body = Record<string, unknown>>(
  address: string,
  options: RequestInit = {},
  headers: Record<string, string> = {},
  authenticated = true,
) =>
  (await request({
    address,
    options,
    headers,
    session: authenticated ? readSession : undefined,
  })) as Answer<Body>;
