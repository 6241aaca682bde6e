import { inTurn } from './inTurn';

/** A change of which nobody knows yet whether it was made. Plain data, so that it outlives a closed app and a sign-out. */
export interface OpenChange {
  /** The user and the agency that it was made for. */
  owner: string;
  kind: string;
  /** The one thing that it changes. A purchase for several cars leaves a record for each. */
  thing: string;
  /** No passwords, papers or pictures: it stays on the device. */
  chosen: unknown;
  /** The ids of what the back end showed of the thing before. Nothing when it would not tell. */
  before?: (number | string)[];
  /** When it was sent. The records of one purchase share it. */
  at: number;
}

/** One text of the device's store. */
export interface KeptText {
  read: () => string | null | undefined | Promise<string | null>;
  write: (text: string) => unknown;
}

/** Longer ago, what the back end shows may as well be a colleague's. */
const HALF_A_DAY = 12 * 60 * 60 * 1000;
const isOutdated = ({ at }: OpenChange) => Math.abs(Date.now() - at) > HALF_A_DAY;

/** The open changes of everybody who uses this device. The mark differs from session to session. */
export function keepOpenChanges({ read, write }: KeptText, readMark: () => unknown) {
  const next = inTurn();
  /** Those of this session. A full device cannot keep them, and another tab deletes those that it has told of. */
  let own = { mark: readMark(), changes: [] as OpenChange[] };
  const readOwn = () => (own.mark === readMark() ? own.changes : []);

  async function readKept(): Promise<OpenChange[]> {
    try {
      return JSON.parse((await read()) || '[]');
    } catch {
      return [];
    }
  }

  async function readAll() {
    const isOwn = (change: OpenChange) =>
      readOwn().some(({ at, thing }) => at === change.at && thing === change.thing);
    const others = (await readKept()).filter(change => !isOwn(change));
    return [...others, ...readOwn()].filter(change => !isOutdated(change));
  }

  return {
    readAll,
    /** Puts `added` in the place of those that `isOld` names. */
    replace: (isOld: (change: OpenChange) => boolean, added: OpenChange[] = []) =>
      next(async () => {
        const others = (changes: OpenChange[]) =>
          changes.filter(change => !isOld(change) && !isOutdated(change));
        own = { mark: readMark(), changes: [...others(readOwn()), ...added] };
        try {
          await write(JSON.stringify([...others(await readKept()), ...added]));
        } catch {
          // Whoever has bought must not read of a failure because the device is full.
        }
      }),
  };
}
