import * as device from '@sellvane/platform/device';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Alert } from 'react-native';
import { ConfigManager } from '../Config/ConfigManager';
import { beginSession } from '../Session/currentSession';
import { getNetworkState } from './networkState';
import { GET, performRequest, POST, PUT } from './performRequest';
import { clearHeaders, SessionHeaders, updateHeaders } from './sessionHeaders';

jest.mock('./networkState', () => ({ getNetworkState: jest.fn() }));
const network = jest.mocked(getNetworkState);
const logEvent = jest.fn();

let server: Server;
let answer: (request: IncomingMessage, response: ServerResponse) => void;
let received: { method?: string; url?: string; headers: IncomingMessage['headers']; body: string }[];

beforeAll(done => {
  globalThis.fetch = nodeFetch;
  server = createServer((request, response) => {
    let body = '';
    request.on('data', part => (body += part));
    request.on('end', () => {
      const { method, url, headers } = request;
      received.push({ method, url, headers, body });
      answer(request, response);
    });
  }).listen(0, '127.0.0.1', done);
});
afterAll(done => {
  server.closeAllConnections();
  server.close(done);
});

beforeEach(async () => {
  received = [];
  answer = (_, response) => response.end('{}');
  network.mockResolvedValue({ isConnected: true, type: 'wifi' });
  ConfigManager.configure({
    settings: {
      sellvane_dealer_app: 'true',
      gearloft_api_url_debug: `http://127.0.0.1:${(server.address() as AddressInfo).port}/auctions`,
      auction_auth_token_debug: 'build-token',
      tenant: 'other',
    },
    logEvent,
  });
  await ConfigManager.setEnvs();
  clearHeaders();
  updateHeaders({ 'access-token': 'token', client: 'phone', uid: 'khalid@alnoor.example', etag: 'x' });
});

const url = (path: string) => ConfigManager.GEARLOFT_API_URL + path;
const sessionOf = ({ headers }: (typeof received)[number]) =>
  ['auth-token', 'access-token', 'client', 'uid', 'etag'].flatMap(name =>
    headers[name] ? [`${name}: ${headers[name]}`] : [],
  );

test('a request carries the session, its body and its query as they stand, and hands back the whole answer', async () => {
  answer = (_, response) => {
    response.writeHead(201, { 'Access-Token': 'next' });
    response.end('{"success":true}');
  };
  await expect(
    performRequest(
      PUT,
      url('item_lists'),
      { a: 1 },
      false,
      new Map([
        ['q[key_eq]', 'make'],
        ['page', '2'],
      ]),
    ),
  ).resolves.toMatchObject({ status: 201, headers: { 'access-token': 'next' }, data: { success: true } });

  expect(received).toMatchObject([
    { method: 'PUT', url: '/auctions/item_lists?q[key_eq]=make&page=2', body: '{"a":1}' },
  ]);
  expect(sessionOf(received[0]!)).toEqual([
    'access-token: token',
    'client: phone',
    'uid: khalid@alnoor.example',
  ]);
  expect(SessionHeaders['access-token']).toBe('token');
});

test('an iPhone gets an address without brackets, and what was encoded stays so', async () => {
  const system = jest.replaceProperty(device, 'isIOS', true as never);
  await performRequest(GET, url('crm_payments?f[client.phone]=%2B971%2050'));
  expect(received[0]!.url).toBe('/auctions/crm_payments?f%5Bclient.phone%5D=%2B971%2050');
  system.restore();
});

test('the external sign-in carries the token of the build alone', async () => {
  await performRequest(POST, url('external/auction/auth'), {}, true);
  expect(sessionOf(received[0]!)).toEqual(['auth-token: build-token']);
});

test.each([false, true])('no other server learns a token (of the build: %s)', async useAuthToken => {
  await performRequest(GET, url('').replace('/auctions/', '/geocoding'), undefined, useAuthToken);
  expect(sessionOf(received[0]!)).toEqual([]);
});

test.each([
  ['{"error":"Your bid is too low"}', 422, 'refused', { error: 'Your bid is too low' }],
  ['{"error":"Please try again"}', 500, 'trouble', { error: 'Please try again' }],
  ['Too many requests', 429, 'trouble', 'Too many requests'],
  ['<html>Welcome to our hotel', 200, 'trouble', '<html>Welcome to our hotel'],
])('a failed answer rejects with what the server said: %s', async (text, status, kind, body) => {
  answer = (_, response) => {
    response.writeHead(status);
    response.end(text);
  };
  await expect(performRequest(GET, url('x'))).rejects.toMatchObject({ kind, status, body });
});

test('half an answer, which Android hands over as a whole one, counts as none', async () => {
  answer = (_, response) => response.end('{"success":false,"err');
  await expect(performRequest(POST, url('bids'), {})).rejects.toMatchObject({ kind: 'cut' });
});

test('a request of an ended session is never sent under the next one, and its answer is dropped', async () => {
  const unsent = performRequest(POST, url('offers'), {});
  beginSession('another');
  await expect(unsent).rejects.toThrow('LateAnswer');
  expect(received).toEqual([]);

  answer = (_, response) => {
    beginSession();
    response.end('{}');
  };
  await expect(performRequest(GET, url('x'))).rejects.toThrow('LateAnswer');
});

test('only a caller who asks for it has a refused session reported', async () => {
  answer = (_, response) => {
    response.writeHead(401);
    response.end();
  };
  await expect(performRequest(GET, url('x'))).rejects.toMatchObject({ status: 401 });
  expect(logEvent).not.toHaveBeenCalled();
  await expect(performRequest(GET, url('x'), undefined, false, undefined, true)).rejects.toThrow();
  expect(logEvent.mock.calls).toEqual([['Got_401', { tenant: 'other', url: url('x') }]]);
});

describe('with the clock in hand', () => {
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());

  test('a server that never answers fails the request after 90 seconds', async () => {
    const asked = new Promise<void>(resolve => {
      answer = () => resolve();
    });
    const failed = expect(performRequest(GET, url('x'))).rejects.toThrow('No answer in time');
    await asked;
    jest.advanceTimersByTime(90_000);
    await failed;
  });

  test.each([
    { isConnected: false, type: 'none' },
    { isConnected: true, type: 'none' },
    { isConnected: true, type: 'unknown' },
  ])(
    'offline ($isConnected, $type) nothing is sent, and requests fail together when their one alert closes',
    async state => {
      const alert = jest.spyOn(Alert, 'alert').mockReset();
      network.mockResolvedValue(state);
      let failures = 0;
      const requests = [1, 2].map(() =>
        performRequest(GET, url('x')).catch((failure: unknown) => {
          expect(failure).toMatchObject({ message: 'Not connected to internet', kind: 'offline' });
          failures++;
        }),
      );
      await jest.advanceTimersByTimeAsync(499);
      expect(alert).not.toHaveBeenCalled();
      await jest.advanceTimersByTimeAsync(1);
      expect(alert).toHaveBeenCalledTimes(1);
      expect(failures).toBe(0);

      const [title, , , options] = alert.mock.calls[0]!;
      expect(title).toBe('Connection error');
      options!.onDismiss!();
      await Promise.all(requests);
      expect(failures).toBe(2);
      expect(received).toEqual([]);
    },
  );
});
