import { createListeners } from '@sellvane/platform/createListeners';
import { isLate, lateFailure, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { followLineReturns } from '@sellvane/platform/requests/lineReturns';
import { isUnanswered, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { AppState } from 'react-native';
import type { OpenPurchase } from '#/core/storage';
import type { TextKey } from '#/core/texts';
import { keepOpenPurchases, type PurchaseStore } from './openPurchases';

/** Sends one request of a look. The signal says when nobody waits for it any more. */
type Ask = <Answer>(request: (signal: AbortSignal) => Promise<Answer>) => Promise<Answer>;

/** Something that costs money. */
export interface PurchaseKind<Chosen> {
  /** The text that says that it was bought. */
  success: TextKey;
  /** Whether the back end shows the purchase of one thing. What it showed before is no proof. Fails when nobody can tell. */
  isMade(thing: string, purchase: OpenPurchase<Chosen>, ask: Ask): Promise<boolean>;
}

/** A purchase that was made. What is shown of it comes from here: the try that went through may not be the last one. */
export interface Made<Chosen = unknown, Answer = unknown> extends Pick<
  OpenPurchase<Chosen>,
  'owner' | 'kind' | 'chosen' | 'things'
> {
  /** None when only the back end's records tell of it. */
  answer?: Answer;
  /** For so many others, which were to be paid with the same request, it was not made. */
  leftOut?: number;
  /** Only a few of these things were looked at, so nobody knows of each whether it was bought. */
  isEstimate?: boolean;
  /** An earlier try turned out to have been made, and nothing was sent this time. */
  isEarlier?: boolean;
}

type ChosenOf<Kind> = Kind extends PurchaseKind<infer Chosen> ? Chosen : never;

const MINUTE = 60_000;
/** The buyer waits no longer for a look. */
const PATIENCE = 5_000;
/** Whoever presses so soon after a purchase was told has not read it yet. */
const TIME_TO_READ = 10_000;
const FIRST_PAUSE = 5_000;
/** In a minute, whatever the back end answers. */
const MOST_REQUESTS = 20;
const FEW = 6;

/** One request buys for all its things, so a few of them tell of it: the last one, and some before it. */
function fewOf(things: string[]) {
  const step = Math.ceil(things.length / FEW);
  return things.filter((_, index) => (things.length - 1 - index) % step === 0);
}

/**
 * Makes the one way to buy. A purchase leaves at once. When no good answer comes, the back end is asked whether it was
 * made: a refusal is no proof that it was not, since browsers and phones repeat a request whose connection breaks.
 *
 * As long as nobody knows, the purchase stays open on the device. Who tries again meanwhile waits for a look. If it shows
 * the purchase, nothing is sent. If not, they are asked to wait for the minute in which the back end may still be at work.
 * After that the new try leaves, whatever is known: only proof keeps anybody from buying.
 *
 * `readOwner` names the user and the agency that the session acts for, and `readMark` differs once it has ended.
 */
export function createPurchases<Kinds extends Record<string, PurchaseKind<never>>>(
  kinds: Kinds,
  readOwner: () => string,
  readMark: () => unknown,
  store: PurchaseStore,
) {
  const readSession = () => `${readMark()} ${readOwner()}`;
  const open = keepOpenPurchases(store);
  let requestTimes: number[] = [];
  /** Hears of purchases without an answer that were made all the same. */
  const found = createListeners<[made: Made]>();
  let told: (Made & { readAt: number })[] = [];
  let lookSoon = () => {};

  /** Notes until when somebody may press without having read of it. */
  function tell(made: Made, timeToRead = 0) {
    const now = performance.now();
    told = [...told.filter(({ readAt }) => now - readAt < MINUTE), { ...made, readAt: now + timeToRead }];
    if (timeToRead) found.notify(made);
  }

  /** Settles what the back end tells in time, and resolves with what was made. */
  async function lookAt(
    purchase: OpenPurchase,
    things = purchase.things,
    { patience = PATIENCE, mostRequests = MOST_REQUESTS / 2 } = {},
  ) {
    const session = readSession();
    const end = new AbortController();
    const ask: Ask = async request => {
      const now = performance.now();
      requestTimes = requestTimes.filter(time => now - time < MINUTE);
      if (end.signal.aborted || readSession() !== session || requestTimes.length >= mostRequests)
        throw lateFailure();
      requestTimes.push(now);
      return request(end.signal);
    };
    const isAtWork = open.isAtWork(purchase);
    const few = fewOf(things);
    const answers = new Map<string, boolean>();
    const lookAtOne = async (thing: string) => {
      const isMade = await kinds[purchase.kind]!.isMade(thing, purchase as never, ask);
      answers.set(thing, isMade);
      if (isAtWork && !isMade) end.abort();
    };
    const lookAtFew = async () => {
      // The last one shows last. Until then there is no need to ask for the others.
      if (isAtWork) await lookAtOne(few.at(-1)!).catch(() => {});
      await Promise.allSettled(few.filter(thing => !answers.has(thing)).map(lookAtOne));
    };
    await withTimeLimit(lookAtFew(), patience, lateFailure).catch(() => {});
    end.abort();
    if (readSession() !== session) throw lateFailure();

    const shown = few.filter(thing => answers.get(thing));
    // What nobody has looked at is like most of the others.
    const isMade = (thing: string) => answers.get(thing) ?? 2 * shown.length > few.length;
    // As long as the back end may be at work, what does not show yet is unknown.
    const isSure = !isAtWork || shown.length === few.length;
    const made = isSure ? things.filter(isMade) : [];
    if (open.settle(purchase, made)) {
      const leftOut = things.length - made.length;
      const result = { ...purchase, things: made, leftOut, isEstimate: few.length < things.length };
      // Before anybody else can look for it: it is no longer open.
      tell(result);
      return result;
    }
    if (!isAtWork && answers.size === few.length && things.length === purchase.things.length)
      open.drop(purchase);
    return undefined;
  }

  /** Resolves with what holds, which may be an earlier try. `notes` says what the app knows of each thing. */
  async function buy<Kind extends keyof Kinds & string, Answer>(
    kind: Kind,
    chosen: ChosenOf<Kinds[Kind]>,
    notes: OpenPurchase['notes'],
    send: () => Promise<Answer>,
  ): Promise<Made<ChosenOf<Kinds[Kind]>, Answer>> {
    const [owner, things, pressedAt] = [readOwner(), Object.keys(notes), performance.now()];
    const isSame = (other: Made) =>
      other.owner === owner && other.kind === kind && other.things.some(thing => things.includes(thing));
    const readEarlier = () => open.read().filter(isSame);
    const isUnsettled = () => readEarlier().some(open.isAtWork);
    const findUnread = () =>
      isUnsettled() ? undefined : told.find(made => made.readAt > pressedAt && isSame(made));
    /** What was tried for the same things may be found in place of this. */
    const tellOf = (made: Made, isEarlier?: boolean) => {
      tell(made);
      return { ...made, isEarlier } as Made<ChosenOf<Kinds[Kind]>, Answer>;
    };

    const looks = await Promise.all(
      readEarlier().map(each => {
        const wanted = things.filter(thing => each.things.includes(thing));
        // After the minute only this look keeps anybody from paying twice, so the others leave requests for it.
        return lookAt(each, wanted, open.isAtWork(each) ? {} : { mostRequests: MOST_REQUESTS });
      }),
    );
    const made = looks.filter(each => each !== undefined);
    const earlier = isUnsettled() ? undefined : (made.shift() ?? findUnread());
    made.forEach(each => tell(each, TIME_TO_READ));
    if (earlier) return tellOf(earlier, true);
    if (isUnsettled()) throw new RequestError('unsettled', 'The try before may be under way');

    const purchase = { id: Math.random(), owner, kind, chosen, things, notes, at: Date.now() };
    open.add(purchase);
    open.beingSent.add(purchase.id);
    try {
      const answer = await unlessLate(send, readSession);
      open.settle(purchase, things);
      return tellOf({ ...purchase, answer });
    } catch (failure) {
      // Nobody knows whether it has left. Its owner hears of it when they are back.
      if (isLate(failure)) throw failure;
      if (!isUnanswered(failure)) open.endWork(purchase);
      const mayBeMade = isUnanswered(failure) || kindOf(failure) === 'refused';
      const made = mayBeMade ? ((await lookAt(purchase)) ?? findUnread()) : open.drop(purchase);
      if (made) return tellOf(made);
      throw failure;
    } finally {
      open.beingSent.delete(purchase.id);
      lookSoon();
    }
  }

  /**
   * Finds out what became of the session's open purchases: at once, after pauses that grow, and whenever the line or the
   * user comes back. It is ended with the session.
   */
  function watch() {
    let latestRound = 0;
    const readOpen = () =>
      open.read().filter(({ id, owner }) => owner === readOwner() && !open.beingSent.has(id));

    async function lookAfter(pause: number) {
      latestRound += 1;
      const round = latestRound;
      await new Promise(goOn => setTimeout(goOn, pause));
      for (const purchase of readOpen()) {
        // A dead line may have kept the round before this one.
        if (round !== latestRound) return;
        const made = await lookAt(purchase, undefined, { patience: MINUTE }).catch(() => undefined);
        if (made) tell(made, TIME_TO_READ);
      }
      if (round === latestRound && readOpen().length) void lookAfter(Math.max(FIRST_PAUSE, 2 * pause));
    }
    const lookNow = () => void lookAfter(0);
    lookSoon = () => void lookAfter(FIRST_PAUSE);
    lookNow();
    const returns = AppState.addEventListener('change', state => state === 'active' && lookNow());
    const stopLine = followLineReturns(lookNow);
    return () => {
      latestRound += 1;
      lookSoon = () => {};
      returns.remove();
      stopLine();
    };
  }

  return { buy, watch, found };
}
