import { isUnanswered, kindOf } from './RequestError';

/** Asks the back end for whatever equals what is sent: the records themselves, or what tells them from others. */
type Look<Trace> = () => Promise<Trace[]>;

/** How a change is looked for whose answer got lost. Made by `newSince` or `byAnybody`. */
export interface Search<Trace> {
  /** Notes what is there already, just before the change is sent. */
  begin?: () => Promise<unknown>;
  /** What shows that the change was made: nothing when it was not, or when that cannot be told. */
  findNew: Look<Trace>;
}

/** So long the first look may keep the change waiting: nobody notices, and it reaches the back end first. */
const HEAD_START = 100;

/**
 * Counts only what was not there before. Others work on the same account: a booking that is found may be a colleague's,
 * and a state may be an old one.
 */
export function newSince<Trace>(look: Look<Trace>): Search<Trace> {
  let first: Promise<Trace[] | undefined>;
  return {
    begin() {
      first = look().catch(() => undefined);
      return Promise.race([first, new Promise(goOn => setTimeout(goOn, HEAD_START))]);
    },
    findNew: async () => besides(() => first, look).findNew(),
  };
}

/** `newSince` for a caller that has noted by itself what was there. */
export const besides = <Trace>(
  readBefore: () => Trace[] | undefined | Promise<Trace[] | undefined>,
  look: Look<Trace>,
): Search<Trace> => ({
  async findNew() {
    const before = await readBefore();
    // Without knowing what was there, nothing that is found proves anything.
    return before ? without(before, await look()) : [];
  },
});

/** For what is the same whoever has done it: a user whom a colleague deleted a moment ago is deleted. */
export const byAnybody = <Trace>(look: Look<Trace>): Search<Trace> => ({ findNew: look });

export function without<Trace>(before: Trace[], now: Trace[]) {
  const old = new Set(before.map(trace => JSON.stringify(trace)));
  return now.filter(trace => !old.has(JSON.stringify(trace)));
}

let changesUnderWay = 0;

/** A change waits for no other request, nor does its search: whoever holds requests back lets them go out meanwhile. */
export const isChangeUnderWay = () => changesUnderWay > 0;

/**
 * Sends a change. When no good answer comes, the search tells whether the change was made, and what it finds stands for
 * the lost answer. A refusal is no proof either: browsers and phones repeat a request whose connection breaks, and a
 * back end that has made the change refuses the repeat.
 *
 *     sendOrFind(() => addUser(user), newSince(() => findUsersLike(user)))
 */
export function sendOrFind<Trace>(send: () => Promise<unknown>, search: Search<Trace>): Promise<unknown>;
export function sendOrFind<Result, Trace>(
  send: () => Promise<Result>,
  search: Search<Trace>,
  resultOf: (made: Trace[]) => Result,
): Promise<Result>;
export async function sendOrFind<Trace>(
  send: () => Promise<unknown>,
  search: Search<Trace>,
  resultOf: (made: Trace[]) => unknown = made => made,
) {
  changesUnderWay += 1;
  try {
    await search.begin?.();
    return await send();
  } catch (failure) {
    const mayBeMade = isUnanswered(failure) || kindOf(failure) === 'refused';
    const made = mayBeMade ? await search.findNew().catch(() => []) : [];
    if (!made.length) throw failure;
    return resultOf(made);
  } finally {
    changesUnderWay -= 1;
  }
}
