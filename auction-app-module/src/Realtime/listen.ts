import { type Received, withoutNulls } from '@sellvane/platform/requests/received';
import type { DataSnapshot } from 'firebase/database';
import { offlineFailure } from '../Client/showConnectionAlert';
import { ConfigManager } from '../Config/ConfigManager';
import { getCurrentSession } from '../Session/currentSession';
import { connect, type RealtimeConnection } from './connection';
import { askForListsLast } from './insideSdk';
import { watchLine } from './line';
import { needsNewCredentials, settleSignIn } from './signInOnDemand';

export type Detach = () => void;
export type OnFailure = (failure: unknown) => void;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 10_000;

/** Hands over the whole value of a path, now and after every change below it; nothing when the path holds nothing. */
export const listen = <Value>(
  path: string,
  callback: (value: Received<Value> | undefined) => void,
  onFailure: OnFailure = ConfigManager.report,
) =>
  whenSignedIn(onFailure, ({ database, onValue, ref }) => [
    onValue(ref(database, path), snapshot => callback(valueOf(snapshot) as Received<Value>), onFailure),
  ]);

/**
 * For long maps: hands over each child, and after that only one that has changed, or nothing for one that is gone.
 * `onComplete` follows the first round.
 */
export const listenToChildren = (
  path: string,
  onChild: (key: string, value: unknown) => void,
  onComplete: () => void,
  onFailure: OnFailure,
) =>
  whenSignedIn(onFailure, sdk => {
    const node = sdk.ref(sdk.database, path);
    const tell = (child: DataSnapshot) => onChild(child.key!, valueOf(child));
    return [
      sdk.onChildAdded(node, tell, onFailure),
      sdk.onChildChanged(node, tell),
      sdk.onChildRemoved(node, child => onChild(child.key!, undefined)),
      sdk.onValue(node, onComplete, { onlyOnce: true }),
    ];
  });

/** The database would refuse an unsigned listener for good, so it waits until the network lets the sign-in through. */
function whenSignedIn(onFailure: OnFailure, attach: (sdk: RealtimeConnection) => Detach[]): Detach {
  let isOver = false;
  let handles: Detach[] = [];
  let nextTry: ReturnType<typeof setTimeout> | undefined;

  async function start(pause: number) {
    try {
      // Another sign-on that is under way brings new credentials.
      if (needsNewCredentials()) await getCurrentSession().signOn;
      const sdk = (await settleSignIn()) !== 'unreached' && (await connect());
      if (isOver) return;
      if (sdk) {
        handles = [...attach(sdk), watchLine(sdk)];
        askForListsLast(sdk.database);
      } else {
        nextTry = setTimeout(() => void start(Math.min(pause * 2, LONGEST_PAUSE)), pause);
        onFailure(offlineFailure());
      }
    } catch (failure) {
      if (!isOver) onFailure(failure);
    }
  }

  void start(FIRST_PAUSE);
  return () => {
    isOver = true;
    clearTimeout(nextTry);
    for (const detach of handles) detach();
  };
}

const valueOf = (snapshot: DataSnapshot) => withoutNulls(keepKeys(snapshot.val()));

/** The SDK makes a list with holes of a map whose keys are small numbers. Closing the holes would change the keys. */
function keepKeys(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).flatMap(([key, child]) =>
    child == null ? [] : [[key, keepKeys(child)] as const],
  );
  const isList = Array.isArray(value) && entries.length === value.length;
  return isList ? entries.map(([, child]) => child) : Object.fromEntries(entries);
}
