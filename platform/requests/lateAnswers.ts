import { useState } from 'react';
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
 * For requests that replace one another, such as searches: all but the newest fail as late.
 *
 *     const newest = newestOnly();
 *     const trims = await newest(() => fetchTrims(model));
 */
export function newestOnly() {
  let count = 0;
  return <Answer>(request: () => Promise<Answer>) => {
    count += 1;
    return unlessLate(request, () => count);
  };
}

/** `newestOnly` for as long as a component lives. */
export const useNewestOnly = () => useState(newestOnly)[0];
