import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { besides, byAnybody, without } from '@sellvane/platform/requests/sendOrFind';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { requireNetwork } from '../Client/performRequest';
import { showFailure } from '../Helpers/showToastMessage';
import type { Detach } from '../Realtime/listen';
import type { LiveNode } from '../Realtime/nodes';
import { getCurrentSession } from '../Session/currentSession';
import { sendOrFind } from './sendOrFind';
import type { About } from './useAuctionMutation';

/** Nobody is kept from the next move for much longer than this: rivals do not wait. */
export const PATIENCE = 4000;
const TIME_TO_LOOK = 2000;

interface Change<Value> {
  /** What is changed, and to what, as `sendOrFind` asks for it. */
  name: string;
  /** Sends the request, and does what follows a good answer, however late it comes. */
  send: () => Promise<unknown>;
  /** Where the realtime database shows the change. */
  node: LiveNode<Value> | undefined;
  /** Whatever in the record equals what is sent. What the database held before does not count. */
  tracesIn: (value: Value) => unknown[] | Promise<unknown[]>;
  /** The traces count even if they were there before: a switch that stands as chosen, or papers that nobody else has. */
  areProof?: boolean;
  /**
   * Asks the back office for the same record, when neither a good answer nor the database has told of the change. Without
   * it, the database is read once more.
   */
  lookUp?: () => Promise<Value>;
  patience?: number;
  about?: About;
}

/**
 * `sendOrFind` for a change that the realtime database shows once it is made. It is over with its answer or when it
 * shows, whichever comes first, so a lost answer hides no bid that was taken. Without either it is unanswered after a
 * few seconds, while the request goes on: a refusal that comes late is still told. Resolves with "found" when only the
 * back office knows of the change: the screen does not show it yet.
 *
 *     await answeredOrShown({ send: () => placeAnOffer(bid), node: myOffersNode(user.id), tracesIn: offers => … });
 */
export async function answeredOrShown<Value>({
  name,
  send,
  node,
  tracesIn,
  areProof = false,
  lookUp,
  patience = PATIENCE,
  about,
}: Change<Value>) {
  // An alert that nobody has closed yet is no request under way.
  await requireNetwork();

  /** What the database held when the request went out. */
  let before: unknown[] | undefined;
  let detach: Detach | undefined;
  const shown = new Promise<'told'>(resolve => {
    const look = async (value: Value | undefined) => {
      const traces = value === undefined ? [] : await tracesIn(value);
      before ??= areProof ? [] : traces;
      if (without(before, traces).length) resolve('told');
    };
    // A node that cannot be heard or read shows nothing, which is no reason to give up on the answer.
    detach = node?.follow(
      value => void look(value).catch(() => {}),
      () => {},
    );
  });
  const shownInTime = unlessLate(() => withTimeLimit(shown, patience, noAnswer), getCurrentSession).finally(
    () => detach?.(),
  );

  let isAnswered = false;
  const answer = send().then(() => {
    isAnswered = true;
    return 'told' as const;
  });
  // A lost answer leaves it to the database, but not for long; a refusal is told at once.
  const answered = answer.catch((failure: unknown) => {
    if (isUnanswered(failure)) return withTimeLimit(shownInTime, PATIENCE, noAnswer);
    throw failure;
  });
  const look = async () => {
    // An answer that came late has told of it by itself.
    if (isAnswered) return [];
    const value = await withTimeLimit(lookUp ? lookUp() : readOnce(node), TIME_TO_LOOK, noAnswer);
    return value === undefined ? [] : tracesIn(value);
  };
  const search = areProof ? byAnybody(look) : besides(() => before, look);

  try {
    return await sendOrFind<'told' | 'found', unknown>({
      name,
      send: () => Promise.race([shownInTime, answered]),
      search,
      resultOf: () => 'found',
    });
  } catch (failure) {
    if (isUnanswered(failure)) {
      answer.catch(async (late: unknown) => {
        const isRefused = !isUnanswered(late) && !(await search.findNew().catch(() => [])).length;
        if (isRefused) showFailure(late, { about: about?.() });
      });
    }
    throw failure;
  }
}

async function readOnce<Value>(node: LiveNode<Value> | undefined) {
  let detach: Detach | undefined;
  const value = new Promise<Value | undefined>((resolve, reject) => {
    detach = node?.follow(resolve, reject);
  });
  return value.finally(() => detach?.());
}

const noAnswer = () => new RequestError('timeout', 'No answer in time');
