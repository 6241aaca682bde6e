import { lateFailure, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { readAnswer } from '@sellvane/platform/requests/readAnswer';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { STATUS_CODES, timeoutError } from './errors';

const ANSWER_LIMIT = 20_000;
/** A photo of five megabytes takes a weak line more than a minute. */
export const UPLOAD_LIMIT = 120_000;

/** Sends one request and reads its answer whole. An answer that takes too long is given up; `signal` gives it up earlier. */
export async function fetchWhole(address: string, { signal, ...options }: RequestInit, limit = ANSWER_LIMIT) {
  if (signal?.aborted) throw lateFailure();
  const abort = new AbortController();
  signal?.addEventListener('abort', () => abort.abort());
  const exchange = async () => {
    const response = await fetch(address, { ...options, signal: abort.signal });
    const answer = await readAnswer(response);
    if (answer.text === '' && mayHaveBrokenOff(response))
      throw new RequestError('cut', 'The answer broke off');
    return { response, ...answer };
  };
  try {
    return await unlessLate(
      () => withTimeLimit(exchange(), limit, () => timeoutError(address)),
      () => signal?.aborted,
    );
  } catch (failure) {
    abort.abort();
    throw failure instanceof RequestError ? failure : new RequestError('cut', Object(failure).message);
  }
}

/** On Android a compressed answer that breaks off looks empty. One that is meant to be says so: by its status, or its length. */
const mayHaveBrokenOff = ({ status, headers }: Response) =>
  status === STATUS_CODES.OK &&
  !headers.has('Content-Length') &&
  headers.get('Content-Type')?.includes('json');
