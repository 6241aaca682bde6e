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
  name: TextKey;
  /** The text that says that it was bought. */
  success: TextKey;
  /** Whether the back end shows the purchase of one thing. What it showed before is no proof. Fails when nobody can tell. */
  isMade(thing: string, purchase: OpenPurchase<Chosen>, ask: Ask): Promise<boolean>;
}

/** What was bought. What is shown of it comes from here: the try that went through may not be the last one. */
export interface Made<Chosen = unknown, Answer = unknown> extends Pick<
  OpenPurchase<Chosen>,
  'owner' | 'kind' | 'chosen' | 'things'
> {
  /** None when only the back end's records tell of it. */
  answer?: Answer;
  /** For so many others, which were to be paid with the same request, it was not made. */
  leftOut?: number;
  /** Not each of these things was looked at: some may have been left out. */
  isVague?: boolean;
  /** An earlier try turned out to have been made, and nothing was sent this time. */
  isEarlier?: boolean;
}

/** What became of a purchase. Without things, nothing was bought. */
type Outcome = OpenPurchase & Made;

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

/** One request buys for all its things, so a few of them tell of it: the first, the last and some between. */
function fewOf(things: string[]) {
  const gap = Math.max(1, (things.length - 1) / (FEW - 1));
  return things.slice(0, FEW).map((_, index) => things[Math.round(index * gap)]!);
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
  /** Hears what became of purchases without an answer. */
  const found = createListeners<[made: Made]>();
  let told: (Outcome & { readAt: number })[] = [];
  let lookSoon = () => {};

  /** Notes until when somebody may press without having read of it. */
  function tell(made: Outcome, timeToRead = 0) {
    const now = performance.now();
    told = [...told.filter(({ readAt }) => now - readAt < MINUTE), { ...made, readAt: now + timeToRead }];
    if (timeToRead) found.notify(made);
  }

  /**
   * Settles what the back end tells in time, and resolves with what became of the purchase. Before another payment it is the
   * last look, which takes any proof.
   */
  async function lookAt(
    purchase: OpenPurchase,
    things = purchase.things,
    { patience = PATIENCE, isLast = false } = {},
  ): Promise<(Outcome & { isNews: boolean }) | undefined> {
    const session = readSession();
    const end = new AbortController();
    const ask: Ask = async request => {
      const now = performance.now();
      requestTimes = requestTimes.filter(time => now - time < MINUTE);
      // Whoever looks in the background leaves requests for those who wait.
      const isTooMuch = requestTimes.length >= (patience > PATIENCE ? MOST_REQUESTS / 2 : MOST_REQUESTS);
      if (end.signal.aborted || readSession() !== session || isTooMuch) throw lateFailure();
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
    const isRead = answers.size === few.length;
    const areAll = few.length === things.length;
    // As long as the back end may be at work, what does not show yet is unknown.
    const isKnown = isAtWork
      ? shown.length === few.length
      : isRead || (shown.length > 0 && (isLast || !areAll));
    if (!isKnown) return undefined;
    const isVague = shown.length > 0 && !(areAll && isRead);
    const made = isVague ? things : shown;
    // Before anybody else can look for it: it is no longer open.
    const isNews = open.settle(purchase, shown, things);
    const result = { ...purchase, things: made, leftOut: things.length - made.length, isVague, isNews };
    tell(result);
    return result;
  }

  /** Resolves with what holds, which may be an earlier try. `notes` says what the app knows of each thing. */
  async function buy<Kind extends keyof Kinds & string, Answer>(
    kind: Kind,
    chosen: ChosenOf<Kinds[Kind]>,
    notes: OpenPurchase['notes'],
    send: () => Promise<Answer>,
  ): Promise<Made<ChosenOf<Kinds[Kind]>, Answer>> {
    const [owner, things, pressedAt] = [readOwner(), Object.keys(notes), performance.now()];
    const isSame = (other: OpenPurchase) =>
      other.owner === owner && other.kind === kind && other.things.some(thing => things.includes(thing));
    const unread = () => told.filter(made => made.readAt > pressedAt && isSame(made));
    // What was told of many tells nothing of one.
    const readEarlier = () => [...open.read().filter(isSame), ...unread().filter(({ isVague }) => isVague)];
    const isUnsettled = () => readEarlier().some(open.isAtWork);
    /** What was tried for the same things may be found in place of this. */
    const tellOf = (made: Outcome, isEarlier?: boolean) => {
      tell(made);
      return { ...made, isEarlier } as Made<ChosenOf<Kinds[Kind]>, Answer>;
    };

    const tries = readEarlier();
    const looks = await Promise.all(
      tries.map(each => {
        const wanted = things.filter(thing => each.things.includes(thing));
        return lookAt(each, wanted, { isLast: !open.isAtWork(each) });
      }),
    );
    const made = looks.filter(each => each?.things.length) as Outcome[];
    const earlier = isUnsettled()
      ? undefined
      : (made.shift() ?? unread().find(each => !tries.includes(each)));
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
      const isLost = isUnanswered(failure);
      if (!isLost) open.endWork(purchase);
      if (!isLost && kindOf(failure) !== 'refused') {
        open.settle(purchase, [], things);
        throw failure;
      }
      const made = await lookAt(purchase);
      if (made?.things.length) return tellOf(made);
      // What the records show counts, whatever was answered.
      if (made && isLost) throw new RequestError('refused', 'It has not been made');
      if (!made && !isLost) throw new RequestError('timeout', 'Nobody knows whether it was made');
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
        // Whoever has tried again for a part of it knows that nothing was bought.
        const isWhole = purchase.things.length === Object.keys(purchase.notes).length;
        if (made?.isNews && (made.things.length > 0 || isWhole)) tell(made, TIME_TO_READ);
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
