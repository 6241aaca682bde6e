import { useEffect, useState } from 'react';
import { kindOf, RequestError } from './RequestError';

export const lateFailure = () => new RequestError('late', 'LateAnswer');

/** Nobody reacts to such a failure: whoever asked has gone on without the answer. */
export const isLate = (failure: unknown) => kindOf(failure) === 'late';

/**
 * Runs a request for the situation that `readMark` tells. When the mark has changed by the time of the answer, or of
 * the failure, the request fails as late. Both request clients do this with the session, so no caller has to.
 */
export async function unlessLate<Answer>(request: () => Promise<Answer>, readMark: () => unknown) {
  const mark = readMark();
  const dropIfLate = () => {
    if (readMark() !== mark) throw lateFailure();
  };
  return request().finally(dropIfLate);
}

let signalOfNow: AbortSignal | undefined;

/**
 * Begins a read that may lose whoever waits for it: `signal` then ends it, so that it holds up no other request. The
 * request clients ask `signalOfRead` for it, and nobody in between has to hand it on. They only find it when they are
 * called before the first `await` of the read. Changes are never ended.
 */
export function beginRead<Answer>(signal: AbortSignal, read: () => Answer): Answer {
  const outer = signalOfNow;
  signalOfNow = signal;
  try {
    return read();
  } finally {
    signalOfNow = outer;
  }
}

export const signalOfRead = () => signalOfNow;

/**
 * For requests that replace one another, such as searches: all but the newest fail as late, and the reads among them
 * end at once. `end` ends the newest read too: nobody is there any more to take it.
 *
 *     const newest = newestOnly();
 *     const trims = await newest(() => fetchTrims(model));
 */
export function newestOnly() {
  let latest = new AbortController();
  const newest = <Answer>(request: () => Promise<Answer>) => {
    latest.abort();
    const own = (latest = new AbortController());
    signalOfRead()?.addEventListener('abort', () => own.abort());
    return unlessLate(
      () => beginRead(own.signal, request),
      () => latest,
    );
  };
  return Object.assign(newest, { end: () => latest.abort() });
}

/** `newestOnly` for as long as a component lives. */
export function useNewestOnly() {
  const [newest] = useState(newestOnly);
  useEffect(() => newest.end, [newest]);
  return newest;
}
