/*
 * Runs the real Firebase SDK against the sandbox, from sign-in to listening, and checks who may
 * read what, which nodes a change reaches, and how listeners get over cut and slow lines. All
 * tests share one sandbox, so each begins with a reset and a client of its own. `control` changes
 * the sandbox from outside while `follow` hands out, in order, what the client has heard.
 */
import '../testNetwork';
import { deleteApp, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  initializeAuth,
  inMemoryPersistence,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { get, getDatabase, goOffline, onValue, ref } from 'firebase/database';
import net from 'node:net';
import { openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let phone: ReturnType<typeof connect>;

beforeAll(async () => (sandbox = await openSandbox()));
beforeEach(async () => {
  await control('reset');
  phone = connect();
});
afterEach(() => phone.close());
afterAll(() => sandbox.close());

const control = (name: string, json: object = {}) => sandbox.read(`/sandbox/${name}`, { json });

/** The real SDK, as the app uses it. */
function connect() {
  // The `ns` parameter names the database, which a Firebase address would carry in its host name.
  const app = initializeApp({ apiKey: 'sandbox', databaseURL: `${sandbox.origin}?ns=sandbox` });
  // Kept in memory, the sign-in ends with the app and does not reach the next test.
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, sandbox.origin, { disableWarnings: true });
  const database = getDatabase(app);
  return {
    auth,
    async signIn(email: string) {
      const bidder = await sandbox.asBidder(email);
      await signInWithEmailAndPassword(auth, bidder.user.firebase_email, bidder.user.firebase_password);
      return bidder;
    },
    once: async (path: string) => (await get(ref(database, path))).val(),
    /** Listens; each call of the result waits for one more value, or for the reason why none comes. */
    follow(path: string) {
      // Callbacks put values in the queue whether or not anyone waits, so none is lost between two
      // calls. A refusal is queued as its message, in line with the values.
      const heard: unknown[] = [];
      // Does nothing until a call waits, so a callback may come first.
      let wake = () => {};
      onValue(
        ref(database, path),
        snapshot => (heard.push(snapshot.val()), wake()),
        error => (heard.push(error.message), wake()),
      );
      return async () => {
        // There is room for one waiter: a second call made meanwhile would replace `wake` and
        // leave the first one hanging.
        if (heard.length === 0) await new Promise<void>(done => (wake = done));
        return heard.shift();
      };
    },
    async close() {
      await auth.signOut();
      goOffline(database);
      await deleteApp(app);
    },
  };
}

test('a stranger reads nothing, a bidder the auctions and what is their own', async () => {
  expect(await phone.follow('auctions/90402')()).toMatch('permission_denied');
  await expect(signInWithEmailAndPassword(phone.auth, 'nobody@auctions.example', 'x')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });

  await phone.signIn('bidder@sandbox.example');
  // The bidder's own node is `users/4187`. The bare `users` and `negotiations` are refused as
  // well, since they hold the nodes of others.
  for (const path of ['/', 'users', 'users/4182/my_offers', 'negotiations', 'negotiations/73062']) {
    expect(await phone.follow(path)()).toMatch('permission_denied');
    await expect(phone.once(path)).rejects.toThrow('Permission denied');
  }
  // An auction that does not exist reads as null, not as a refusal, because the auctions are open
  // to whoever is signed in.
  expect(await phone.once('auctions/90415')).toBeNull();
  expect(await phone.once('auctions/90401/inventory/main_picture/main')).toMatch(
    `${sandbox.origin}/pictures/`,
  );

  const negotiation = phone.follow('negotiations/73012');
  expect(await negotiation()).toMatchObject({ negotiation_jump: 500, auction: { id: 90408 } });
  await phone.follow('upcoming_auctions')();
  // Signing in as somebody else on the same connection puts the open listeners to the test again.
  await phone.signIn('dealer@sandbox.example');
  expect(await negotiation()).toMatch('permission_denied');
  // The refused negotiation is gone from the list, while the auctions stay listened to.
  expect(await sandbox.read('/sandbox/listeners')).toEqual(['upcoming_auctions']);
});

test('a bid, the end and a reset reach the auction, the list and the node of the bidder', async () => {
  const { call, user } = await phone.signIn('bidder@sandbox.example');
  // `map` also passes an index, which `follow` ignores.
  const [auction, listed, mine] = ['auctions/90402', 'live_auctions/90402', 'users/4187'].map(phone.follow);
  const seeded = await auction!();
  expect(await listed!()).toEqual(seeded);
  // Takes the first value off the queue, so the next call waits for a change.
  await mine!();

  await control('auction', { id: 90402, rivalBid: 53_000 });
  expect(await auction!()).toMatchObject({ highest_bid: 53_000, highest_offer: { bid_amount: 53_000 } });
  expect(await listed!()).toMatchObject({ highest_bid: 53_000 });
  expect(await mine!()).toMatchObject({ my_auto_bids: { 90402: { id: 7711, is_active: false } } });

  await call('auction/offers', {
    json: { offer: { bidder_id: user.id, bid_amount: 54_000, auction_id: 90402 } },
  });
  expect(await mine!()).toMatchObject({ my_offers: { 90402: { bid_amount: 54_000 } } });

  await control('auction', { id: 90402, endInSeconds: 0.2 });
  expect(await mine!()).toMatchObject({
    negotiation_auctions: { 90402: { negotiation: { negotiation_id: 73006 } } },
  });
  expect(await phone.once('auctions/90402/negotiation_users/4187/status/slug')).toBe('pending');
  // Once ended, the auction leaves the live list but can still be read under `auctions`.
  expect(await phone.once('live_auctions/90402')).toBeNull();

  await control('reset');
  // The listener has lived through the reset: the offer goes from 54,000 back to the seeded
  // 47,500.
  const restored = await mine!();
  expect(restored).toMatchObject({ my_offers: { 90402: { bid_amount: 47_500 } } });
  expect(restored).not.toHaveProperty('negotiation_auctions.90402');
});

test('after a cut line the listener hears what it has missed', async () => {
  await phone.signIn('dealer@sandbox.example');
  const price = phone.follow('auctions/90403/highest_bid');
  expect(await price()).toBe(61_000);

  // Ten minutes outlast the test, so the line stays cut until the second call mends it.
  await control('disconnect', { forMs: 600_000 });
  await control('auction', { id: 90403, rivalBid: 'next' });
  // The SDK calls again within a second, and must be kept waiting.
  await new Promise(resolve => setTimeout(resolve, 1200));
  // Empty because the new connection is held back before it can ask for a path.
  expect(await sandbox.read('/sandbox/listeners')).toEqual([]);

  // A new cut replaces the timer of the old one, so zero mends the line almost at once.
  await control('disconnect', { forMs: 0 });
  expect(await price()).toBe(61_500);
});

test('after a break a weak line brings only what has changed', async () => {
  await phone.signIn('dealer@sandbox.example');
  // Makes the lists big enough for sending them again to be noticed on a slow line.
  await control('auctions', { live: 200 });
  // Waits for the first value of each, since the SDK can only send the hash of what it already
  // holds.
  for (const path of ['live_auctions', 'upcoming_auctions', 'users/4182']) await phone.follow(path)();

  // The lists would take a minute.
  await control('slow-line', { bytesPerSecond: 10_000 });
  await control('disconnect');
  const began = performance.now();
  // This answer has to share the slow line with whatever the listeners get after the break, so its
  // time shows whether the lists came again.
  expect(await phone.once('auctions/90403/highest_bid')).toBe(61_000);
  await control('slow-line');
  expect(performance.now() - began).toBeLessThan(30_000);
});

test('a caller that has hung up while it was kept waiting harms nobody', async () => {
  await control('disconnect', { forMs: 600_000 });
  // `resume` throws away what arrives; unread data would keep the close event from coming.
  const caller = net.connect(sandbox.port, '127.0.0.1').resume();
  const isLetGo = new Promise(resolve => caller.on('close', resolve));
  // Asks for a websocket and hangs up in the same breath, so the sandbox is left with a waiting
  // connection whose caller has gone.
  caller.end(
    'GET /.ws?v=5 HTTP/1.1\r\nHost: sandbox\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n' +
      'Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==\r\nSec-WebSocket-Version: 13\r\n\r\n',
  );
  // Gives the request time to arrive and be put among the waiting.
  await new Promise(resolve => setTimeout(resolve, 200));
  // The reset lets the waiting ones in; its answer shows that the sandbox has survived the dead
  // one, which must then be closed.
  expect(await control('reset')).toEqual({ success: true });
  await isLetGo;
});
