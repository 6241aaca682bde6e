import { isLate, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
import { showFailure } from '../Helpers/showToastMessage';
import type { Detach } from '../Realtime/listen';
import type { LiveNode } from '../Realtime/nodes';
import { getCurrentSession } from '../Session/currentSession';

/** Nobody is kept from the next move for much longer than this: rivals do not wait. */
export const PATIENCE = 4000;
const TIME_TO_LOOK = 2000;

interface Change<Value> {
  /** Sends the request, and does what follows a good answer, however late it comes. */
  send: () => Promise<unknown>;
  /** Where the realtime database shows the change. */
  node: LiveNode<Value> | undefined;
  isMadeIn: (value: Value) => boolean;
  /** Asks the back office for the same record, when neither a good answer nor the database has told of the change. */
  lookUp?: () => Promise<Value>;
  patience?: number;
}

/**
 * Sends a change that the realtime database shows once it is made. It is over with its answer or when it shows,
 * whichever comes first, so a lost answer hides no bid that was taken. Without either it is unanswered after a few
 * seconds, while the request goes on: a refusal that comes late is still told. Resolves with "found" when only the back
 * office knows of the change: the screen does not show it yet.
 *
 *     await answeredOrShown({ send: () => placeAnOffer(bid), node: myOffersNode(user.id), isMadeIn: offers => … });
 */
export async function answeredOrShown<Value>({
  send,
  node,
  isMadeIn,
  lookUp,
  patience = PATIENCE,
}: Change<Value>) {
  // An alert that nobody has closed yet is no request under way.
  await requireNetwork();
  const answer = send().then(() => 'told' as const);
  const shown = untilShown(node, isMadeIn, patience);

  // Browsers and phones repeat a request whose connection breaks, and the back office refuses the repeat of a change
  // that it has made. So a refusal is no proof either.
  const failUnlessMade = async (failure: unknown) => {
    const look = async () => lookUp && isMadeIn(await withTimeLimit(lookUp(), TIME_TO_LOOK, noAnswer));
    if (isLate(failure) || !(await look().catch(() => false))) throw failure;
    return 'found' as const;
  };

  try {
    // A lost answer leaves it to the database; a refusal is told at once.
    const answered = answer.catch((failure: unknown) => {
      if (isUnanswered(failure)) return shown;
      throw failure;
    });
    return await Promise.race([shown, answered]).catch(failUnlessMade);
  } catch (failure) {
    if (isUnanswered(failure)) {
      answer.catch(late => (isUnanswered(late) ? undefined : failUnlessMade(late))).catch(showFailure);
    }
    throw failure;
  }
}

const noAnswer = () => new RequestError('timeout', 'No answer in time');

function untilShown<Value>(
  node: LiveNode<Value> | undefined,
  isMadeIn: (value: Value) => boolean,
  patience: number,
) {
  let detach: Detach | undefined;
  const shown = new Promise<'told'>(resolve => {
    const look = (value: Value | undefined) => {
      if (value !== undefined && isMadeIn(value)) resolve('told');
    };
    // A node that cannot be heard shows nothing, which is no reason to give up on the answer.
    detach = node?.follow(look, () => {});
  });
  return unlessLate(() => withTimeLimit(shown, patience, noAnswer), getCurrentSession).finally(() =>
    detach?.(),
  );
}
