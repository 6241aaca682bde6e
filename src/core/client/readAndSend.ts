import { getBaseUrl, pathOf } from '#/core/addresses';
import { fetchNext } from './fetchNext';

/**
 * Asks the marketplace for what is at a path, and changes nothing. A further page is asked for at the address that the
 * answer before it has named. A `question` that is too long for an address goes along as the body of a POST.
 *
 * Requests wait for one another, so a read ends as soon as nobody waits for it any more: whoever asks hands on the
 * `signal` that says so. `undefined` is for what must be known in any case.
 *
 *     const { leads } = answerWith(await read<Leads>(LEADS_LPV_API_URL, signal), 'leads');
 *
 * Without a good answer it throws a `RequestError`. Whether the answer holds what was asked for is seen by `answerWith`.
 */
export const read = <Body = Record<string, unknown>>(
  path: string,
  signal: AbortSignal | undefined,
  question?: object,
) =>
  fetchNext<Body>(getBaseUrl(pathOf(path)), {
    signal,
    ...(question && { method: 'POST', body: JSON.stringify(question) }),
  });

/**
 * Makes a change at the marketplace, and is never ended on the way. A record goes out as JSON, a form as it is. A refusal
 * throws, as `read` does.
 */
export const send = <Body = Record<string, unknown>>(
  path: string,
  body?: object,
  method: 'POST' | 'PUT' | 'DELETE' | 'GET' = 'POST',
) =>
  fetchNext<Body>(getBaseUrl(path), {
    method,
    body: body && !(body instanceof FormData) ? JSON.stringify(body) : body,
  });
