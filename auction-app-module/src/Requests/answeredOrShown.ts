import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
import { showFailure } from '../Helpers/showToastMessage';
import type { Detach } from '../Realtime/listen';
import type { LiveNode } from '../Realtime/nodes';
import { getCurrentSession } from '../Session/currentSession';

/** The bidder is kept from the next move no longer than this: rivals do not wait. */
export const PATIENCE = 5000;

/**
 * Sends a change that the realtime database shows once it is made. It is over with its answer or when it shows,
 * whichever comes first, so a lost answer hides no bid that was taken. Without either it is unanswered after a few
 * seconds, while the request goes on: a refusal that comes late is still told. What follows a good answer, however
 * late, belongs to `send`.
 *
 *     await answeredOrShown(() => placeAnOffer(bid).then(tell), myOffersNode(user.id), offers => …);
 */
export async function answeredOrShown<Value>(
  send: () => Promise<unknown>,
  node: LiveNode<Value> | undefined,
  isShownBy: (value: Value) => boolean,
) {
  // An alert that nobody has closed yet is no request under way.
  await requireNetwork();
  const answer = send();
  const shown = untilShown(node, isShownBy);
  try {
    return await Promise.race([
      shown,
      sendOrFind(
        () => answer.then(() => true),
        () => shown,
      ),
    ]);
  } catch (failure) {
    if (isUnanswered(failure)) {
      answer.catch((late: unknown) => {
        if (!isUnanswered(late)) showFailure(late);
      });
    }
    throw failure;
  }
}

function untilShown<Value>(node: LiveNode<Value> | undefined, isShownBy: (value: Value) => boolean) {
  let detach: Detach | undefined;
  const shown = new Promise<true>(resolve => {
    const look = (value: Value | undefined) => {
      if (value !== undefined && isShownBy(value)) resolve(true);
    };
    // A node that cannot be heard shows nothing, which is no reason to give up on the answer.
    detach = node?.follow(look, () => {});
  });
  const inTime = () => withTimeLimit(shown, PATIENCE, () => new RequestError('timeout', 'No answer in time'));
  return unlessLate(inTime, getCurrentSession).finally(() => detach?.());
}
