import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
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
  isShown: (value: Value) => boolean | Promise<boolean>;
  patience?: number;
  about?: About;
}

/**
 * For `change`, when the realtime database shows what was sent: this is over with the answer or when it shows, whichever
 * comes first, so a lost answer hides no bid that was taken. Without either it is unanswered after a few seconds, while
 * the request goes on: what is answered late is still told, and `settle` is called after a good answer.
 *
 *     change(bidding, bid, answeredOrShown({ send: () => placeAnOffer(bid), node: myOffersNode(user.id), isShown }));
 */
export const answeredOrShown =
  <Value>({ send, node, isShown, patience = PATIENCE, about }: Race<Value>) =>
  async (settle: () => void) => {
    // An alert that nobody has closed yet is no request under way.
    await requireNetwork();

    let detach: Detach | undefined;
    let hasShown = false;
    const shown = new Promise<void>(resolve => {
      const look = async (value: Value | undefined) => {
        hasShown ||= value !== undefined && (await isShown(value));
        if (hasShown) resolve();
      };
      // A node that cannot be heard or read shows nothing, which is no reason to give up on the answer.
      detach = node?.follow(
        value => void look(value).catch(() => {}),
        () => {},
      );
    });
    const stopListening = () => detach?.();
    const shownInTime = unlessLate(() => withTimeLimit(shown, patience, noAnswer), getCurrentSession);
    const answer = send();
    // A lost answer leaves it to the database, but not for long; a refusal is told at once.
    const answered = answer.catch((failure: unknown) => {
      if (isUnanswered(failure)) return withTimeLimit(shownInTime, PATIENCE, noAnswer);
      throw failure;
    });
    try {
      await Promise.race([shownInTime, answered]);
      stopListening();
    } catch (failure) {
      if (isUnanswered(failure)) {
        const tellLate = (late: unknown) => {
          if (!isUnanswered(late) && !hasShown) showFailure(late, { about: about?.() });
        };
        void answer.then(settle, tellLate).finally(stopListening);
      } else {
        stopListening();
      }
      throw failure;
    }
  };

const noAnswer = () => new RequestError('timeout', 'No answer in time');
