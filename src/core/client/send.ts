import { withoutNulls } from '@sellvane/platform/requests/received';
import { timeoutError } from './errors';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';

const ANSWER_LIMIT = 20_000;

/** Sends one request and reads its answer whole. An answer that takes too long is given up. */
export async function send(address: string, options: RequestInit) {
  const abort = new AbortController();
  const exchange = async () => {
    const response = await fetch(address, { ...options, signal: abort.signal });
    return { response, text: await response.text() };
  };
  try {
    return await withTimeLimit(exchange(), ANSWER_LIMIT, () => timeoutError(address));
  } catch (failure) {
    abort.abort();
    throw failure;
  }
}

/** What a proxy or a hotel's network answers in the back end's place, often with a good status. */
export const isWebPage = (text: string) => /^\s*</.test(text);

/** Nothing for a text that is not JSON. */
export function parseJson(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return undefined;
  }
}
