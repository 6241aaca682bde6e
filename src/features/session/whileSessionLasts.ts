import { SESSION_ENDED, startRequest } from '#/core/client';

/** Fails with `SESSION_ENDED` when the user has left the account, or the session, that the answer belongs to. */
export async function whileSessionLasts<Answer>(request: () => Promise<Answer>) {
  const isCurrent = startRequest();
  const answer = await request();
  if (!isCurrent()) throw new Error(SESSION_ENDED);
  return answer;
}
