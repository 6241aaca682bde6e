import { createListeners } from '../createListeners';
import { inTurn } from './inTurn';
import { lateFailure } from './lateAnswers';
import { followLineReturns } from './lineReturns';
import { keepOpenChanges, type KeptText, type OpenChange } from './openChanges';
import { isUnanswered, kindOf, RequestError } from './RequestError';
import { withTimeLimit } from './timeLimit';

/** What a change has left at the back end. The id tells it from what was there before: a booking's id, a new end date. */
export interface Trace {
  id: number | string;
}

/** A sort of change that costs or binds, and how to find out whether it was made. */
export interface ChangeKind<Chosen = unknown, Found extends Trace = Trace, Result = unknown> {
  /** Names it on the device. */
  name: string;
  /** Asks the back end for everything that changes of this kind have left of one thing. */
  look: (thing: string) => Promise<Found[]>;
  /** Whether a trace is as it was chosen. One that is not was left by somebody else. */
  isAsChosen?(trace: Found, chosen: Chosen): boolean;
  /** What `send` would have answered, made of the traces that were found: one at least. Most kinds need none. */
  resultOf?(found: Found[], chosen: Chosen): Result;
  /**
   * Colleagues can make the same change, so only a trace that was not there before proves this one, and somebody looks
   * before it is sent. For all others it does not matter who has made them: a user who is gone is gone.
   */
  mustBeNew?: boolean;
  /** May be sent again without harm, and the last try holds. For all others the earlier try is settled first. */
  isRepeatable?: boolean;
  /** The back end may be at work on it for long. Until then, "not there yet" does not mean that it may be paid again. */
  isSlow?: boolean;
  /** Nobody is left to be told when it is found later. */
  endsSession?: boolean;
}

/** What the back end shows of each thing; nothing where it would not tell. */
type Seen<Found extends Trace = Trace> = Map<string, Found[] | undefined>;

/** A change that was made. What is shown of it comes from here: the try that went through may not be the last one. */
export class Made<Result = unknown, Chosen = unknown> {
  constructor(
    readonly result: Result,
    readonly chosen: Chosen,
    readonly things: string[],
    /** An earlier try turned out to have been made, and nothing was sent this time. */
    readonly isEarlier = false,
  ) {}
}

/** No answer came, and nobody knows yet whether the change was made. `onceMade` hears when it is found later. */
class OpenFailure extends RequestError {
  readonly followers: ((made: Made) => unknown)[] = [];
}

/**
 * Goes on once a change was made. If no answer came and the change is found later, `next` runs then, and is told so: the
 * user may be at another screen by that time, and has been told of it.
 */
export async function onceMade<Result, Next>(
  change: Promise<Result>,
  next: (made: Result, isLater: boolean) => Next,
): Promise<Awaited<Next>> {
  const made = await change.catch((failure: unknown) => {
    if (failure instanceof OpenFailure) failure.followers.push(later => next(later as Result, true));
    throw failure;
  });
  return await next(made, false);
}

/** Back ends have finished purchases so long after they were sent. */
const TIME_TO_WORK = 60_000;
const LOOK_AGAIN_AFTER = [0, 5_000, 10_000, 25_000, 25_000];
/** Whoever presses so soon after it was told that the change was found has not read it yet. */
const TIME_TO_READ = 10_000;
/** A line that carries nothing does not always say so. The user waits for a look before and after a change. */
const PATIENCE = { before: 10_000, after: 5_000 };

/** Answers of any request: the line carries something again. */
export const answers = createListeners();

interface Setting {
  /** The user and the agency that the session acts for. */
  readOwner: () => string;
  /** Differs once that session has ended. */
  readMark: () => unknown;
  store: KeptText;
}

/**
 * Makes the one way to send a change that costs or binds, and the watcher that settles what stays open.
 *
 * When no good answer comes, the back end is asked whether the change was made. A refusal is no proof either: browsers
 * and phones repeat a request whose connection breaks, and a back end that has made the change refuses the repeat.
 *
 * The line that has swallowed the answer may swallow the question too. Then the change stays open, as a record on the
 * device. Who tries again meanwhile settles it first: when it was made, nothing is sent.
 */
export function createChanges({ readOwner, readMark, store }: Setting) {
  const kept = keepOpenChanges(store, readMark);
  /** Sent a moment ago, or being settled by another try: the watcher leaves them alone. */
  const underWay = new Set<number>();
  /** The last try of each open change. Those before it hear nothing any more. */
  const lastTries = new Map<number, OpenFailure>();
  const opened = createListeners();
  let lastFound: { made: Made; changes: OpenChange[]; toldAt: number }[] = [];
  /** By their names. */
  const used = new Map<string, ChangeKind>();
  let isInTheDark = false;
  /** No two tries are of the same moment: it tells them apart. */
  let lastAt = 0;

  /** Fails while the back end cannot be asked. What it refuses to tell stays unknown. */
  async function lookAt<Found extends Trace>(
    { look }: Pick<ChangeKind<never, Found>, 'look'>,
    things: string[],
    patience: number,
  ): Promise<Seen<Found>> {
    const looks = things.map(thing =>
      look(thing).catch((failure: unknown) => {
        if (isNoAnswer(failure)) throw failure;
        return undefined;
      }),
    );
    try {
      const found = await withTimeLimit(Promise.all(looks), patience, () => new RequestError('timeout'));
      return new Map(things.map((thing, index) => [thing, found[index]]));
    } catch (failure) {
      isInTheDark = true;
      throw failure;
    }
  }

  /** The first of the tries that has left its traces, and for which of its things it has. */
  function findMade<Chosen, Found extends Trace, Result>(
    kind: ChangeKind<Chosen, Found, Result>,
    open: OpenChange[],
    seen: Seen<Found>,
    isEarlier = false,
  ) {
    const tracesOf = ({ thing, chosen, before }: OpenChange) =>
      (seen.get(thing) ?? []).filter(
        trace =>
          (!kind.mustBeNew || before?.includes(trace.id) === false) &&
          kind.isAsChosen?.(trace, chosen as Chosen) !== false,
      );
    const first = open.find(change => tracesOf(change).length);
    if (!first) return undefined;
    const changes = open.filter(change => change.at === first.at && tracesOf(change).length);
    const chosen = first.chosen as Chosen;
    const things = changes.map(({ thing }) => thing);
    const result = kind.resultOf?.(changes.flatMap(tracesOf), chosen) as Result;
    return { changes, made: new Made(result, chosen, things, isEarlier) };
  }

  const close = (changes: OpenChange[]) =>
    kept.replace(({ at, thing }) => changes.some(change => change.at === at && change.thing === thing));

  /** The change stays open, and is looked for from now on. */
  function leaveOpen({ at }: OpenChange, failure: RequestError): never {
    const open = new OpenFailure(failure.kind, failure.message, failure);
    lastTries.set(at, open);
    opened.notify();
    throw open;
  }

  /**
   * Sends a change of one thing or of several. Resolves with what holds, which may be an earlier try.
   *
   *     const { chosen } = await change(photographers, slot, () => book(slot));
   *
   * `send` may give up waiting while its request goes on. It then calls `settle` when a good answer comes after all.
   */
  async function change<Chosen, Found extends Trace, Result>(
    kind: ChangeKind<Chosen, Found, Result>,
    chosen: Chosen,
    send: (settle: () => void) => Promise<Result>,
    things = [''],
  ): Promise<Made<Result, Chosen>> {
    used.set(kind.name, kind as ChangeKind);
    const [mark, owner] = [readMark(), readOwner()];
    /** After each wait: nothing leaves in the name of whoever has come since. */
    const stopIfLate = () => {
      if (readMark() !== mark || readOwner() !== owner) throw lateFailure();
    };
    const isSameThing = (other: OpenChange) =>
      other.owner === owner && other.kind === kind.name && things.includes(other.thing);

    const unread = kind.mustBeNew && lastFound.find(({ changes }) => changes.some(isSameThing));
    lastFound = lastFound.filter(found => found !== unread);
    if (unread && !kind.isRepeatable && Date.now() - unread.toldAt < TIME_TO_READ) {
      const { result, chosen: first, things: found } = unread.made as Made<Result, Chosen>;
      return new Made(result, first, found, true);
    }
    const earlier = kind.isRepeatable ? [] : (await kept.readAll()).filter(isSameThing);
    earlier.forEach(other => underWay.add(other.at));
    const lookFirst = () =>
      lookAt(kind, things, PATIENCE.before).catch((failure: unknown) => {
        stopIfLate();
        if (earlier[0]) leaveOpen(earlier[0], new RequestError('cut', String(failure)));
        // Nobody is kept from buying by a back end that has no answer to this question.
        if (!isOfLine(failure)) return undefined;
        throw new RequestError('offline', 'Nothing was sent');
      });
    const before =
      kind.mustBeNew || earlier.length
        ? await lookFirst().finally(() => earlier.forEach(other => underWay.delete(other.at)))
        : undefined;
    stopIfLate();

    const settled = before && findMade(kind, earlier, before, true);
    if (settled) {
      await close(settled.changes);
      return settled.made;
    }
    const atWork = kind.isSlow && earlier.find(isRecent);
    if (atWork) leaveOpen(atWork, new RequestError('unsettled', 'The try before this one may be under way'));

    const now = Date.now();
    // No two tries share a time. One that lies ahead is from before the clock was put right.
    const at = (lastAt = lastAt >= now && lastAt < now + 1000 ? lastAt + 1 : now);
    const open = things.map(thing => ({
      owner,
      kind: kind.name,
      thing,
      chosen,
      before: before?.get(thing)?.map(({ id }) => id),
      at,
    }));
    underWay.add(at);
    try {
      await kept.replace(isSameThing, open);
      stopIfLate();
      const result = await send(() => void close(open));
      await close(open);
      return new Made(result, chosen, things);
    } catch (failure) {
      // Nobody knows whether it has left. Its owner hears of it when they are back.
      stopIfLate();
      return await findOut(kind, open, failure, stopIfLate);
    } finally {
      underWay.delete(at);
    }
  }

  /** What became of a change that has got no good answer. */
  async function findOut<Chosen, Found extends Trace, Result>(
    kind: ChangeKind<Chosen, Found, Result>,
    open: OpenChange[],
    failure: unknown,
    stopIfLate: () => void,
  ) {
    const isLost = isUnanswered(failure);
    const mayBeMade = isLost || kindOf(failure) === 'refused';
    const things = open.map(({ thing }) => thing);
    const seen = mayBeMade && (await lookAt(kind, things, PATIENCE.after).catch(() => undefined));
    stopIfLate();
    const found = seen && findMade(kind, open, seen);
    if (isLost && !found) return leaveOpen(open[0]!, failure as RequestError);
    if (mayBeMade && !seen) {
      // It was refused, but nobody could look whether that was a repeat. The watcher does so later.
      opened.notify();
      throw failure;
    }
    // Without an answer, the back end may still be at work on the others.
    await close(isLost && found ? found.changes : open);
    if (!found) throw failure;
    if (found.changes.length < open.length) opened.notify();
    return found.made;
  }

  /**
   * Settles what is open for the session: at once, after the pauses that purchases take, and whenever the line carries
   * something again. `tell` hears of each change that is found. It is ended with the session.
   */
  function watch(readKinds: () => Promise<ChangeKind[]>, tell: (made: Made, kind: ChangeKind) => void) {
    const next = inTurn();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    /** For what an earlier run of the app has left. Its code may have to be loaded. */
    const findKind = (name: string) =>
      readKinds().then(
        kinds => kinds.find(kind => kind.name === name),
        () => {
          isInTheDark = true;
          return undefined;
        },
      );

    async function settle() {
      const [mark, owner] = [readMark(), readOwner()];
      const isOn = () => !isOver && readMark() === mark;
      const readOpen = async () =>
        (await kept.readAll()).filter(each => each.owner === owner && !underWay.has(each.at));
      const open = await readOpen();
      for (const name of new Set(open.map(each => each.kind))) {
        const isOfKind = (each: OpenChange) => each.kind === name;
        const kind = used.get(name) ?? (await findKind(name));
        if (!kind || !isOn()) continue;
        const things = open.filter(isOfKind).map(({ thing }) => thing);
        const seen = await lookAt(kind, things, PATIENCE.before).catch(() => undefined);
        // Another try may have settled them meanwhile.
        if (seen && isOn()) await settleAll(kind, (await readOpen()).filter(isOfKind), seen);
      }
    }

    async function settleAll(kind: ChangeKind, open: OpenChange[], seen: Seen): Promise<void> {
      const found = findMade(kind, open, seen);
      if (!found) return close(open.filter(each => !isRecent(each)));
      await close(found.changes);
      const { at } = found.changes[0]!;
      lastTries.get(at)?.followers.forEach(follow => follow(found.made));
      lastFound.push({ ...found, toldAt: Date.now() });
      if (!kind.endsSession) tell(found.made, kind);
      return settleAll(
        kind,
        open.filter(each => !found.changes.includes(each)),
        seen,
      );
    }

    const settleNow = () => void next(settle);
    const begin = (pauses = LOOK_AGAIN_AFTER) => {
      clearTimeout(timer);
      const [pause, ...later] = pauses;
      if (pause === undefined || isOver) return;
      timer = setTimeout(() => void next(settle).then(() => begin(later)), pause);
    };
    const stops = [
      followLineReturns(settleNow),
      answers.subscribe(() => {
        if (isInTheDark) settleNow();
        isInTheDark = false;
      }),
      opened.subscribe(() => begin()),
    ];
    begin();
    return () => {
      isOver = true;
      clearTimeout(timer);
      stops.forEach(stop => stop());
      // Whoever comes back finds other screens, which have not tried anything yet.
      lastTries.clear();
      lastFound = [];
    };
  }

  return { change, watch };
}

/** A clock that is set back makes nothing wait for hours. */
const isRecent = ({ at }: OpenChange) => Math.abs(Date.now() - at) < TIME_TO_WORK;

/** Some failures only say that the app cannot go on, and name the reason as their cause. */
const reasonOf = (failure: unknown) => Object(failure).cause ?? failure;
const isOfLine = (failure: unknown) =>
  ['timeout', 'cut', 'offline'].includes(kindOf(reasonOf(failure)) ?? '');
const isNoAnswer = (failure: unknown) => isUnanswered(reasonOf(failure)) || isOfLine(failure);
