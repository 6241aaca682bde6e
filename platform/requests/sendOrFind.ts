import { isLate } from './lateAnswers';
import { lineIsBackOrAfter } from './lineIsBackOrAfter';
import { isUnanswered, kindOf, reasonOf } from './RequestError';

/** Nobody waits longer to hear that something has failed. */
const PATIENCE = 5_000;
const PAUSE = 1_000;

/**
 * Makes a change that may be made twice without harm, and so is sent whenever somebody asks for it. A failure is no proof
 * that nothing was done: answers get lost, and browsers repeat a request whose connection breaks, which the back
 * end refuses then. So somebody looks. What `find` finds counts as done, whoever has done it.
 *
 *     sendOrFind(() => send(PAUSE, { id }), async () => (await fetchCar(id)).isPaused);
 *
 * What costs money is bought by `buy` instead.
 */
export async function sendOrFind<Result, Found>(
  make: () => Promise<Result>,
  find: () => Promise<Found | false | undefined>,
) {
  try {
    return await make();
  } catch (failure) {
    if (!isUnanswered(failure) && kindOf(failure) !== 'refused') throw failure;
    const found = await findInTime(find);
    if (!found) throw failure;
    return found;
  }
}

/** Resolves with what the back end shows, or with `undefined` when that cannot be had for as long as somebody waits. */
export const findInTime = <Found>(find: () => Promise<Found>) =>
  Promise.race([findOnceReached(find), new Promise<undefined>(giveUp => setTimeout(giveUp, PATIENCE))]);

/** The line that has swallowed the answer may be gone for a moment: then the back end is asked again. */
async function findOnceReached<Found>(find: () => Promise<Found>) {
  for (let tries = 0; tries < PATIENCE / PAUSE; tries += 1) {
    try {
      return await find();
    } catch (failure) {
      // Somebody else has signed in, and is told of nothing.
      if (isLate(failure)) throw failure;
      const reason = reasonOf(failure);
      if (!isUnanswered(reason) && kindOf(reason) !== 'offline') return undefined;
      await lineIsBackOrAfter(PAUSE);
    }
  }
  return undefined;
}
