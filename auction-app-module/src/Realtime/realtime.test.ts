import { startRealtimeServer, type RealtimeServer } from '../../test/realtimeServer';
import { ConfigManager } from '../Config/ConfigManager';
import { connect } from './connection';
import { listen } from './listen';
import { getRealtimeEmail, signInToRealtime, signOutOfRealtime } from './realtimeUser';
import { signInOnDemand } from './signInOnDemand';

jest.mock('./loadSdk', () => ({ loadSdk: async () => require('./sdk') }));

let server: RealtimeServer;

beforeAll(async () => {
  Object.assign(globalThis, { fetch: nodeFetch, WebSocket: require('faye-websocket').Client });
  server = await startRealtimeServer({ 'auctions/90402': { highest_bid: 47500 } });
  ConfigManager.configure({ origin: server.origin });
});
afterAll(async () => {
  const { database } = await connect();
  (require('firebase/database') as typeof import('firebase/database')).goOffline(database);
  server.close();
});

const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve, 5));
};

test('a listener hears of every change until it ends, and of a path that holds nothing', async () => {
  const bids: unknown[] = [];
  const absent: unknown[] = [];
  const end = listen('auctions/90402', value => bids.push(value));
  const endAbsent = listen('auctions/1', value => absent.push(value));
  listen('auctions/2', () => bids.push('of a screen that had closed before'))();

  await until(() => bids.length === 1 && absent.length === 1);
  server.write('auctions/90402', { highest_bid: 48000 });
  await until(() => bids.length === 2);
  expect(bids).toEqual([{ highest_bid: 47500 }, { highest_bid: 48000 }]);
  expect(absent).toEqual([null]);
  expect(server.listened()).toEqual(['auctions/90402', 'auctions/1']);

  end();
  endAbsent();
  await until(() => server.listened().length === 0);
});

test('a path that cannot be listened to is told to the screen', async () => {
  const failure = await new Promise(resolve => listen('auctions/[1]', () => {}, resolve));
  expect(String(failure)).toContain('auctions/[1]');
});

test('whoever signed in last stays signed in, whatever was still on its way', async () => {
  await expect(signInToRealtime('a@auctions.example', 'wrong')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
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
  void signInOnDemand(async () => void steps.push('signed in'));
  const end = listen('auctions/90402', value => steps.push(value));
  const endOther = listen('auctions/90402', value => steps.push(value));
  await until(() => steps.length === 3);
  expect(steps[0]).toBe('signed in');
  end();
  endOther();
});
