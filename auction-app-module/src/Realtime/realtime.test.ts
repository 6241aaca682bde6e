/*
 * Runs the listeners, the nodes and the sign-in with the real SDK against a local realtime server,
 * in real time. The tests share one server, one connection and the module state of
 * `signInOnDemand`, so what one of them writes or signs in is still there for the next. Since the
 * database is already open after the first test, `signInOnDemand` starts each later sign-in at
 * once instead of leaving it to a listener. Listeners have to be ended, because the server's list
 * of listened paths is compared as a whole.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import { held } from '../../test/fakeBackOffice';
import { type RealtimeServer, startRealtimeServer } from '../../test/realtimeServer';
import { ConfigManager } from '../Config/ConfigManager';
import type { Auction } from '../Records/Auction';
import { useClock } from '../Time/useClock';
import { connect } from './connection';
import { isUserKept, keptUser } from './keptUser';
import { listen } from './listen';
import { liveAuctionsNode, myOffersNode } from './nodes';
import { readOnce } from './readOnce';
import { getRealtimeEmail, signInToRealtime, signOutOfRealtime } from './realtimeUser';
import { needsNewCredentials, signInOnDemand, type SignInOutcome } from './signInOnDemand';

jest.mock('./loadSdk', () => ({ loadSdk: async () => require('./sdk') }));

/**
 * How far the server's clock runs ahead of the phone's.
 */
const TEN_MINUTES = 600_000;
let server: RealtimeServer;

beforeAll(async () => {
  // Has to come before the SDK is loaded and connects, so that it finds a `fetch` and a
  // `WebSocket` that reach the local server.
  Object.assign(globalThis, { fetch: nodeFetch, WebSocket: require('faye-websocket').Client });
  const values = {
    'auctions/90402': { highest_bid: 47500 },
    'users/7/my_offers': { 1: { bid_amount: 500 }, 3: { bid_amount: '900' } },
    live_auctions: { 1: { id: 1, highest_bid: 500 }, 2: { id: 2, highest_bid: 700 }, 3: { highest_bid: 1 } },
  };
  server = await startRealtimeServer(values, TEN_MINUTES);
  ConfigManager.configure({ origin: server.origin });
});
afterAll(async () => {
  // The SDK would otherwise keep trying to reach the closed server.
  const { database } = await connect();
  (require('firebase/database') as typeof import('firebase/database')).goOffline(database);
  server.close();
});

/**
 * Has no limit of its own: a condition that never comes true ends in the time limit of the test.
 */
const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve, 5));
};

test('a listener hears of every change until it ends, and of a path that holds nothing', async () => {
  const bids: unknown[] = [];
  const absent: unknown[] = [];
  const end = listen('auctions/90402', value => bids.push(value));
  const endAbsent = listen('auctions/1', value => absent.push(value));
  // Ended before the sign-in has settled, so `whenSignedIn` returns without attaching anything,
  // and the path is missing from `listened()` below.
  listen('auctions/2', () => bids.push('of a screen that had closed before'))();

  await until(() => bids.length === 1 && absent.length === 1);
  server.write('auctions/90402', { highest_bid: 48000 });
  await until(() => bids.length === 2);
  expect(bids).toEqual([{ highest_bid: 47500 }, { highest_bid: 48000 }]);
  expect(absent).toEqual([undefined]);
  expect(server.listened()).toEqual(['auctions/90402', 'auctions/1']);

  end();
  endAbsent();
  await until(() => server.listened().length === 0);
});

test('countdowns go by the database’s clock where the phone’s is wrong', async () => {
  // The database tells its time as the line opens, so a completed read makes sure that it is
  // known.
  await readOnce(myOffersNode(7));
  const { result } = renderHook(() => useClock(now => now * 1000));
  expect(Math.abs(result.current - TEN_MINUTES - Date.now())).toBeLessThan(5000);
});

test('a path that cannot be listened to is told to the screen', async () => {
  // Brackets are not allowed in a path, so `ref` throws while the listener is being attached, and
  // `whenSignedIn` hands the error to `onFailure`.
  const failure = await new Promise(resolve => listen('auctions/[1]', () => {}, resolve));
  expect(String(failure)).toContain('auctions/[1]');
});

test('whoever signed in last stays signed in, whatever was still on its way', async () => {
  await expect(signInToRealtime('a@auctions.example', 'wrong')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
  // Started together without waiting: `inTurn` has to run them in this order, and to go on after
  // the refused sign-in above.
  const steps = [
    signInToRealtime('a@auctions.example', 'right'),
    signOutOfRealtime(),
    signInToRealtime('b@auctions.example', 'right'),
  ];
  await Promise.all(steps);
  expect(await getRealtimeEmail()).toBe('b@auctions.example');
  await signOutOfRealtime();
  expect(await getRealtimeEmail()).toBeUndefined();
});

test('the first listener signs in before it hears anything, and only once', async () => {
  const steps: unknown[] = [];
  void signInOnDemand(async () => {
    steps.push('signed in');
    return 'done';
  });
  const end = listen('auctions/90402', value => steps.push(value));
  const endOther = listen('auctions/90402', value => steps.push(value));
  // One sign-in and one value for each of the two listeners, which share the same attempt.
  await until(() => steps.length === 3);
  expect(steps[0]).toBe('signed in');
  end();
  endOther();
});

test('a listener whose sign-in gives way to that of a newer sign-on waits for that one', async () => {
  const [kept, newer] = [held<SignInOutcome>(), held<SignInOutcome>()];
  const steps: string[] = [];
  void signInOnDemand(() => kept.answer);
  const end = listen('auctions/90402', () => steps.push('heard'));
  // Takes the place of the attempt that the listener is waiting for. When the older one then
  // answers, `settleSignIn` sees that it is no longer current and passes on the result of this
  // one.
  void signInOnDemand(() => newer.answer);
  kept.release('done');
  // By the time of this answer the listener would have had its own.
  const { database, get, ref } = await connect();
  await get(ref(database, 'live_auctions'));
  steps.push('signed in');
  newer.release('done');
  await until(() => steps.length === 2);
  expect(steps).toEqual(['signed in', 'heard']);
  end();
});

test('a map with small ids keeps them, though the SDK makes a list with holes of it', async () => {
  // The SDK makes an array when the highest key is below twice the number of keys, here 3 < 2 * 2.
  // That array has length 4 but only two entries, so `keepKeys` turns it back into a map. The
  // reader makes the number 900 of the text '900'.
  expect(await readOnce(myOffersNode(7))).toEqual({ 1: { bid_amount: 500 }, 3: { bid_amount: 900 } });
});

test('a list comes whole, and after a bid only that auction is a new record', async () => {
  const lists: Auction[][] = [];
  const end = liveAuctionsNode.follow(list => lists.push(list!), jest.fn());
  await until(() => lists.length === 1);
  // The third record has no id, so `readAuction` yields nothing for it and it is left out.
  expect(lists[0]!.map(({ id }) => id)).toEqual([1, 2]);

  server.write('live_auctions', { 1: { id: 1, highest_bid: 500 }, 2: { id: 2, highest_bid: 800 } });
  await until(() => lists.at(-1)![1]!.highest_bid === 800);
  // The same object, not just an equal one: `replaceEqualDeep` keeps the record that the bid did
  // not touch.
  expect(lists.at(-1)![0]).toBe(lists[0]![0]);

  server.write('live_auctions', null);
  // The children go one by one, each with a list of its own, so only the latest list is looked at.
  await until(() => lists.at(-1)!.length === 0);
  end();
  await until(() => server.listened().length === 0);
});

test('a listener waits for a sign-in that the network has failed, and tries it again', async () => {
  const signIn = jest
    .fn()
    .mockResolvedValueOnce('unreached')
    .mockResolvedValueOnce('unreached')
    .mockResolvedValue('done');
  // Uses up the first 'unreached'. The listener's own try gets the second and reports 'offline';
  // its retry after a second gets 'done', which makes three tries.
  await signInOnDemand(signIn);
  const steps: string[] = [];
  const end = listen(
    'auctions/90402',
    () => steps.push(`heard after ${signIn.mock.calls.length} tries`),
    () => steps.push('offline'),
  );
  await until(() => steps.length === 2);
  expect(steps).toEqual(['offline', 'heard after 3 tries']);
  end();
});

test('a sign-in that the vendor has ended needs new credentials', async () => {
  await signInOnDemand(async () => {
    await signInToRealtime('a@auctions.example', 'right');
    return 'done';
  });
  expect(needsNewCredentials()).toBe(false);
  // Stands for the vendor ending the sign-in: the outcome is still 'done', but nobody is signed in
  // any more.
  await signOutOfRealtime();
  expect(needsNewCredentials()).toBe(true);
});

test('a phone keeps the sign-in in its keystore alone, also one that lay open before', async () => {
  // Every key that starts with `firebase:authUser:` leads to the same keystore entry, so this one
  // also finds what the SDK has stored.
  const key = 'firebase:authUser:local:[DEFAULT]';
  await signInToRealtime('a@auctions.example', 'right');
  expect(await keptUser.getItem(key)).toContain('refreshToken');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(await isUserKept()).toBe(true);
  await signOutOfRealtime();
  expect(await isUserKept()).toBe(false);

  await AsyncStorage.setItem(key, 'of an earlier version');
  // Reading moves the open value into the keystore first and then answers from there, which leaves
  // the open storage empty.
  expect(await keptUser.getItem(key)).toBe('of an earlier version');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
