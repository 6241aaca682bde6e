import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
import { showFailure } from '../Helpers/showToastMessage';
import type { Detach } from '../Realtime/listen';
import type { LiveNode } from '../Realtime/nodes';
import type { About } from './useAuctionMutation';

/** Nobody is kept from the next move for much longer than this: rivals do not wait. */
export const PATIENCE = 4000;

interface Race<Value> {
  /** Sends the request, and does what follows a good answer, however late it comes. */
  send: () => Promise<unknown>;
  /** Where the realtime database shows the change. */
  node: LiveNode<Value> | undefined;
  /** Whether the record holds what was sent. */
  isShown: (value: Value) => boolean;
  about?: About;
}

/**
 * Sends what the realtime database will show. This is over with the answer or when it shows, whichever comes first, so a
 * lost answer hides no bid that was taken. Without either it is unanswered after a few seconds, while the request goes on:
 * what is answered late is still told.
 *
 *     await answeredOrShown({ send: () => placeAnOffer(bid), node: myOffersNode(user.id), isShown });
 */
export async function answeredOrShown<Value>({ send, node, isShown, about }: Race<Value>) {
  // An alert that nobody has closed yet is no request under way.
  await requireNetwork();

  let detach: Detach | undefined;
  const shown = new Promise<void>(resolve => {
    // A node that cannot be heard shows nothing, which is no reason to give up on the answer.
    detach = node?.follow(
      value => value !== undefined && isShown(value) && resolve(),
      () => {},
    );
  });
  const answer = send();
  // A lost answer leaves it to the database.
  const answered = answer.catch((failure: unknown) => {
    if (isUnanswered(failure)) return shown;
    throw failure;
  });
  const race = Promise.race([shown, answered]);
  const noAnswer = () => new RequestError('timeout', 'No answer in time');
  const outcome = withTimeLimit(race, PATIENCE, noAnswer);
  outcome.catch((failure: unknown) => {
    if (isUnanswered(failure)) race.catch(refusal => showFailure(refusal, { about: about?.() }));
  });
  void Promise.allSettled([outcome, answer]).then(() => detach?.());
  return outcome;
}
