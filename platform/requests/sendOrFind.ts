import { followLineReturns } from './lineReturns';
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

/**
 * So long the change waits for the first look. Sent before its answer is there, both may be lost together, and then
 * nobody can tell whether a payment is a new one.
 */
const HEAD_START = 2000;

/**
 * Counts only what was not there before. Others work on the same account: a booking that is found may be a colleague's,
 * and a state may be an old one. `isMine` passes over what is new but not as it was sent.
 */
export function newSince<Trace>(look: Look<Trace>, isMine?: (trace: Trace) => boolean): Search<Trace> {
  let first: Promise<Trace[] | undefined>;
  return {
    begin() {
      first = look().catch(() => undefined);
      return Promise.race([first, new Promise(goOn => setTimeout(goOn, HEAD_START))]);
    },
    findNew: async () => {
      const made = await besides(() => first, look).findNew();
      return isMine ? made.filter(isMine) : made;
    },
  };
}

/** `newSince` for a caller that has noted by itself what was there. */
export const besides = <Trace>(
  readBefore: () => Trace[] | undefined | Promise<Trace[] | undefined>,
  look: Look<Trace>,
): Search<Trace> => ({
  async findNew() {
    const [before, now] = [await readBefore(), await look()];
    // Without knowing what was there, nothing that is found proves anything.
    return before ? without(before, now) : [];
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

export interface Change<Result, Trace> {
  /**
   * What is changed. While it is unknown what became of a change, the next one of its name is taken for another try:
   * what must not be done twice has one name, whatever day or car is chosen; what may be done again names its content.
   */
  name: string;
  send: () => Promise<Result>;
  search: Search<Trace>;
  /** What `send` would have answered, by the traces that were found: one at least. */
  resultOf: (made: Trace[]) => Result;
  /** Loads anew what the screens show of it: once the back end can be asked again, and when the change is found. */
  showAnew?: () => void;
}

/** Tells the result of a change that is found. Fails while the back end cannot be asked. */
type Find = () => Promise<{ result: unknown } | undefined>;

/** A change of which nobody knows whether it was made. */
interface Unsettled {
  failure: unknown;
  find: Find;
  showAnew?: () => void;
  /** Whose session it belongs to. */
  mark: unknown;
}

/** What an unanswered change turns out to have made, by its failure. Stays open when it was not made. */
const laterResults = new WeakMap<object, Promise<unknown>>();

/**
 * Makes the one way to send a change that costs or binds. `readMark` tells one session from the next.
 *
 * When no good answer comes, the search tells whether the change was made, and what it finds stands for the lost answer.
 * A refusal is no proof either: browsers and phones repeat a request whose connection breaks, and a back end that has
 * made the change refuses the repeat.
 *
 * The line that has swallowed the answer may swallow the search too. The change then fails as unanswered and stays
 * unsettled: it is looked for again once the line is back, and for a while after. `whenMade` hears of it. Who tries again
 * meanwhile settles it first, and when it is found, nothing is sent.
 *
 *     sendOrFind({ name: 'photographers', send: () => book(slot), search: newSince(findBookings), resultOf: () => slot })
 */
export function createSendOrFind(readMark: () => unknown) {
  const unsettled = new Map<string, Unsettled>();

  function keep(name: string, unanswered: Unsettled) {
    // A copy for each try: whoever waited for the former try is not told of what this one finds.
    const change = { ...unanswered };
    const isKept = () => unsettled.get(name) === change && readMark() === change.mark;
    unsettled.set(name, change);
    const later = new Promise(resolve => {
      void keepLooking(change, isKept).then(found => {
        if (!isKept()) return;
        unsettled.delete(name);
        if (found) resolve(found.result);
      });
    });
    laterResults.set(Object(change.failure), later);
  }

  /** The try before this one, unless it was another user's. Only this try goes on looking for it now. */
  function takeOver(name: string) {
    const earlier = unsettled.get(name);
    unsettled.delete(name);
    return earlier?.mark === readMark() ? earlier : undefined;
  }

  async function settleAndSend<Result, Trace>(change: Change<Result, Trace>): Promise<Result> {
    const { name, send, search, resultOf, showAnew } = change;
    const mark = readMark();
    const earlier = takeOver(name);
    const settled = await earlier?.find().catch(() => {
      keep(name, earlier);
      throw earlier.failure;
    });
    if (settled) {
      earlier?.showAnew?.();
      return settled.result as Result;
    }

    const find: Find = async () => {
      const made = await search.findNew().catch(unlessUnanswered);
      return made.length ? { result: resultOf(made) } : earlier?.find();
    };
    try {
      await search.begin?.();
      return await send();
    } catch (failure) {
      const mayBeMade = isUnanswered(failure) || kindOf(failure) === 'refused';
      const found = mayBeMade ? await find().catch(() => undefined) : undefined;
      if (found) return found.result as Result;
      if (isUnanswered(failure)) keep(name, { failure, find, showAnew, mark });
      throw failure;
    }
  }

  return async function sendOrFind<Result, Trace>(change: Change<Result, Trace>) {
    changesUnderWay += 1;
    return settleAndSend(change).finally(() => {
      changesUnderWay -= 1;
    });
  };
}

/** When the back end refuses the search, nothing can be found out. When it does not answer, the search is repeated later. */
function unlessUnanswered(failure: unknown): never[] {
  // Some failures only say that the app cannot go on, and name the reason as their cause.
  if ([failure, Object(failure).cause].some(isUnanswered) || kindOf(failure) === 'offline') throw failure;
  return [];
}

/** Back ends have finished purchases long after the app had stopped waiting for the answer. */
const LOOK_AGAIN_AFTER = [5_000, 15_000, 40_000];

/** Looks for a change until it is found, nobody wants to know any more, or it was looked for in vain for long enough. */
export async function keepLooking(
  { find, showAnew }: Pick<Unsettled, 'find' | 'showAnew'>,
  isWanted: () => boolean,
) {
  const pauses = [...LOOK_AGAIN_AFTER];
  let isAnswered = false;
  let isShown = false;
  while (pauses.length || !isAnswered) {
    await lineIsBackOrAfter(pauses.shift());
    if (!isWanted()) return undefined;
    try {
      const found = await find();
      isAnswered = true;
      // Also when it proves nothing: what the screens show may be out of date.
      if (isWanted() && (found || !isShown)) showAnew?.();
      isShown = true;
      if (found) return found;
    } catch {
      isAnswered = false;
    }
  }
  return undefined;
}

const lineIsBackOrAfter = (pause: number | undefined) =>
  new Promise<void>(resolve => {
    const goOn = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const stop = followLineReturns(goOn);
    const timer = pause === undefined ? undefined : setTimeout(goOn, pause);
  });

/**
 * Goes on once a change was made. If no answer came and the change is found later, `next` runs then, and is told so: the
 * user may be at another screen by that time.
 */
export async function whenMade<Result, Next>(
  change: Promise<Result>,
  next: (result: Result, isLater: boolean) => Next,
): Promise<Awaited<Next>> {
  const result = await change.catch((failure: unknown) => {
    const later = laterResults.get(Object(failure)) as Promise<Result> | undefined;
    if (later)
      laterResults.set(
        Object(failure),
        later.then(made => next(made, true)),
      );
    throw failure;
  });
  return await next(result, false);
}
