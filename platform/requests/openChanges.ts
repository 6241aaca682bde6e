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

/** The open changes of everybody who uses this device. */
export function keepOpenChanges({ read, write }: KeptText) {
  const next = inTurn();

  async function readAll(): Promise<OpenChange[]> {
    try {
      return JSON.parse((await read()) || '[]');
    } catch {
      return [];
    }
  }

  return {
    readAll,
    /** Puts `added` in the place of those that `isOld` names. */
    replace: (isOld: (change: OpenChange) => boolean, added: OpenChange[] = []) =>
      next(async () => {
        const kept = (await readAll()).filter(change => !isOld(change));
        try {
          await write(JSON.stringify([...kept, ...added]));
        } catch {
          // A device that is full must not turn a purchase that was made into a failure.
        }
      }),
  };
}
