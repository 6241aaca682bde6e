import '../testNetwork';
import { deleteApp, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  inMemoryPersistence,
  initializeAuth,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { getDatabase, goOffline, onValue, ref, type Database } from 'firebase/database';
import { openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => (sandbox = await openSandbox()));
afterAll(() => sandbox.close());

const write = (path: string, value: unknown) => sandbox.read('/sandbox/realtime', { json: { path, value } });

/** Listens; each call of the result waits for one more value. */
function follow(database: Database, path: string) {
  const heard: unknown[] = [];
  let wake = () => {};
  onValue(
    ref(database, path),
    snapshot => (heard.push(snapshot.val()), wake()),
    error => (heard.push(error.message), wake()),
  );
  return async () => {
    if (heard.length === 0) await new Promise<void>(done => (wake = done));
    return heard.shift();
  };
}

test('a signed-in bidder hears every change at, below and above the listened path', async () => {
  const { user } = await sandbox.read('/external/auction/auth', {
    json: { email: 'dealer@sandbox.example', external_id: '4821701' },
    headers: { 'auth-token': 'any' },
  });
  const app = initializeApp({ apiKey: 'sandbox', databaseURL: `${sandbox.origin}?ns=sandbox` });
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, sandbox.origin, { disableWarnings: true });
  const database = getDatabase(app);
  await write('auctions/90402', { id: 90402, highest_bid: 47500 });

  const asStranger = follow(database, 'auctions/90402');
  expect(await asStranger()).toMatch('permission_denied');

  await expect(signInWithEmailAndPassword(auth, 'nobody@auctions.example', 'x')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
  await signInWithEmailAndPassword(auth, user.firebase_email, user.firebase_password);
  const next = follow(database, 'auctions/90402');
  expect(await next()).toEqual({ id: 90402, highest_bid: 47500 });
  await write('auctions/90402/highest_bid', 48000);
  expect(await next()).toEqual({ id: 90402, highest_bid: 48000 });
  await write('auctions', { 90402: { id: 90402, status: { slug: 'completed' } } });
  expect(await next()).toEqual({ id: 90402, status: { slug: 'completed' } });
  await sandbox.read('/sandbox/reset', { method: 'POST' });
  expect(await next()).toBeNull();

  await auth.signOut();
  goOffline(database);
  await deleteApp(app);
});
