import { readAnswer } from '@sellvane/platform/requests/readAnswer';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { timeoutError } from './errors';

const ANSWER_LIMIT = 20_000;

/** Sends one request and reads its answer whole. An answer that takes too long is given up. */
export async function send(address: string, options: RequestInit) {
  const abort = new AbortController();
  const exchange = async () => {
    const response = await fetch(address, { ...options, signal: abort.signal });
    return { response, ...(await readAnswer(response)) };
  };
  try {
    return await withTimeLimit(exchange(), ANSWER_LIMIT, () => timeoutError(address));
  } catch (failure) {
    abort.abort();
    throw failure instanceof RequestError ? failure : new RequestError('cut', Object(failure).message);
  }
}
