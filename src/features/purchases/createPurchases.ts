import { isLate, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { findInTime } from '@sellvane/platform/requests/sendOrFind';
import type { OpenPurchase } from '#/core/storage';
import { openPurchases } from './openPurchases';

/** Something that costs money. */
export interface PurchaseKind<Chosen> {
  /**
   * Whether the back end shows the purchase of one thing. What it showed before is no proof. Fails when nobody can tell. The
   * signal says when nobody waits for it any more.
   */
  isMade(thing: string, purchase: OpenPurchase<Chosen>, signal: AbortSignal): Promise<boolean>;
}

type ChosenOf<Kind> = Kind extends PurchaseKind<infer Chosen> ? Chosen : never;

/** What was bought. What is shown of it comes from here: the try that went through may not be the last one. */
export interface Made<Chosen, Answer> extends Pick<OpenPurchase<Chosen>, 'chosen' | 'things'> {
  /** None when only the back end's records tell of it. */
  answer?: Answer;
  /** Not everything that was to be bought was seen to be: some may have been left out. */
  isVague?: boolean;
  /** An earlier try turned out to have been made, and nothing was sent this time. */
  isEarlier?: boolean;
}

const FEW = 6;

/** One request buys for all its things, so a few of them tell of it: the first, the last and some between. */
function fewOf(things: string[]) {
  const gap = Math.max(1, (things.length - 1) / (FEW - 1));
  return things.slice(0, FEW).map((_, index) => things[Math.round(index * gap)]!);
}

/**
 * Makes the one way to buy. A purchase leaves at once. When no good answer comes, the back end is asked whether it was
 * made: a refusal is no proof that it was not, since browsers repeat a request whose connection breaks.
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
  open = openPurchases,
) {
  /** Whether the back end shows that a few of the things were bought; undefined where no record could be read in time. */
  function lookFor(purchase: OpenPurchase, things = purchase.things) {
    const end = new AbortController();
    const look = (thing: string) =>
      findInTime(() => kinds[purchase.kind]!.isMade(thing, purchase as never, end.signal));
    return unlessLate(() => Promise.all(fewOf(things).map(look)), readMark).finally(() => end.abort());
  }

  /** Resolves with what holds, which may be an earlier try. `notes` says what the app knows of each thing. */
  async function buy<Kind extends keyof Kinds & string, Answer>(
    kind: Kind,
    chosen: ChosenOf<Kinds[Kind]>,
    notes: OpenPurchase['notes'],
    send: () => Promise<Answer>,
  ): Promise<Made<ChosenOf<Kinds[Kind]>, Answer>> {
    type Purchase = OpenPurchase<ChosenOf<Kinds[Kind]>>;
    const [owner, things] = [readOwner(), Object.keys(notes)];
    const isTry = (each: OpenPurchase) =>
      each.owner === owner && each.kind === kind && things.some(thing => thing in each.notes);
    const readTries = () => open.read().filter(isTry) as Purchase[];
    const areSomeUnseen = (shown: unknown[]) => shown.filter(Boolean).length < things.length;

    const tries = readTries();
    const looks = await Promise.all(
      tries.map(async each => {
        const wanted = things.filter(thing => each.things.includes(thing));
        return { made: { ...each, things: wanted }, shown: await lookFor(each, wanted) };
      }),
    );
    const isUnsettled = looks.some(({ made, shown }) => open.isAtWork(made) && !shown.every(Boolean));
    // Another press may have sent the same meanwhile, and closed an earlier try.
    const isNew = ({ id }: OpenPurchase) => tries.every(each => each.id !== id);
    if (isUnsettled || readTries().some(isNew))
      throw new RequestError('unsettled', 'The try before may be under way');
    const earlier = looks.find(({ shown }) => shown.some(Boolean));
    if (earlier) {
      open.settle(earlier.made, true);
      return { ...earlier.made, isVague: areSomeUnseen(earlier.shown), isEarlier: true };
    }

    const purchase = { id: Math.random(), owner, kind, chosen, things, notes, at: Date.now() };
    open.add(purchase);
    try {
      const answer = await unlessLate(send, readMark);
      open.settle(purchase, true);
      return { chosen, things, answer };
    } catch (failure) {
      // Nobody knows whether it has left.
      if (isLate(failure)) throw failure;
      const isLost = isUnanswered(failure);
      const shown = isLost || kindOf(failure) === 'refused' ? await lookFor(purchase) : [false];
      const isMade = shown.every(Boolean);
      // After a refusal that could not be checked, the next try looks first.
      if (isMade || (!isLost && !shown.includes(undefined))) open.settle(purchase, isMade);
      if (!isMade) throw failure;
      return { ...purchase, isVague: areSomeUnseen(shown) };
    }
  }

  return { buy };
}
