import { isLate, unlessLate, type useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
import { quietly } from '../Client/quietly';
import { showFailure } from '../Helpers/showToastMessage';
import type { Detach } from '../Realtime/listen';
import type { LiveNode } from '../Realtime/nodes';
import { getCurrentSession } from '../Session/currentSession';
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
  /** Looks whether the back office's own record holds it. That is done once, before a refusal is told. */
  find: () => Promise<boolean>;
  /** The screen's own: after the next move, nothing is told of a look. */
  newest: ReturnType<typeof useNewestOnly>;
  about?: About;
}

const noAnswer = () => new RequestError('timeout', 'No answer in time');

/**
 * Sends what the realtime database will show. This is over with the answer or when it shows, whichever comes first, so a
 * lost answer hides no bid that was taken. Without either it is unanswered after a few seconds, while the request goes on:
 * what is answered late is still told.
 *
 *     await answeredOrShown({ send: () => placeAnOffer(bid), node: myOffersNode(user.id), isShown, find, newest });
 */
export async function answeredOrShown<Value>({ send, node, isShown, find, newest, about }: Race<Value>) {
  // An alert that nobody has closed yet is no request under way.
  await requireNetwork();

  let detach: Detach | undefined;
  const shown = new Promise<true>(resolve => {
    // A node that cannot be heard shows nothing, which is no reason to give up on the answer.
    detach = node?.follow(
      value => value !== undefined && isShown(value) && resolve(true),
      () => {},
    );
  });
  const answer = send();

  // Browsers repeat a request whose connection breaks, and a bid that was taken is refused the second time.
  const told = answer.catch(async (failure: unknown) => {
    if (kindOf(failure) !== 'refused') return;
    const look = () => withTimeLimit(quietly(find), PATIENCE, noAnswer);
    const found = newest(() => unlessLate(look, getCurrentSession));
    const isMade = await Promise.race([shown, found]).catch(isLate);
    if (!isMade) showFailure(failure, { about: about?.() });
  });

  const answered = answer.catch((failure: unknown) => {
    // A lost answer leaves it to the database.
    if (isUnanswered(failure)) return shown;
    // The next bid does not wait for the look.
    if (kindOf(failure) !== 'refused') throw failure;
  });
  const outcome = withTimeLimit(Promise.race([shown, answered]), PATIENCE, noAnswer);
  void Promise.allSettled([outcome, told]).then(() => detach?.());
  return outcome;
}
