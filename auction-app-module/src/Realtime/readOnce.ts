import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { getCurrentSession } from '../Session/currentSession';
import type { Detach } from './listen';
import type { LiveNode } from './nodes';

/** Without a connection the database would wait for ever, and a user who has tapped expects something to happen. */
const TIME_LIMIT = 1000;

/** What a node holds now: nothing when it is empty, or there is no node. Fails as a request does. */
export async function readOnce<Value>(node: LiveNode<Value> | undefined) {
  if (!node) return undefined;
  let detach: Detach;
  const first = new Promise<Value | undefined>((resolve, reject) => {
    detach = node.follow(resolve, reject);
  });
  const inTime = () =>
    withTimeLimit(first, TIME_LIMIT, () => new RequestError('timeout', 'No answer in time'));
  return unlessLate(inTime, getCurrentSession).finally(() => detach());
}
