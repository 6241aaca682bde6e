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

/**
 * For requests that replace one another, such as searches: all but the newest fail as late. Each gets a signal that says
 * when nobody waits for it any more: a newer one has begun, `end` was called, or whoever asked has gone, by `outer`.
 *
 *     const newest = newestOnly();
 *     const trims = await newest(signal => fetchTrims(model, signal));
 */
export function newestOnly() {
  let latest = new AbortController();
  const newest = <Answer>(request: (signal: AbortSignal) => Promise<Answer>, outer?: AbortSignal) => {
    latest.abort();
    const own = (latest = new AbortController());
    outer?.addEventListener('abort', () => own.abort());
    return unlessLate(
      () => request(own.signal),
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
