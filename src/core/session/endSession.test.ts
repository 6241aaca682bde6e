import { send } from '#/core/client';
import { queryClient } from '#/core/queryClient';
import { clearAll as clearCookies } from '#/core/services/cookies';
import { writeCrashLog } from '#/core/services/crashReports';
import { isSignedIn, signOut } from '#/core/services/googleSignIn';
import { loggedOut } from '#/core/state/session';
import {
  removeTokens,
  saveCurrentAccount,
  saveTokens,
  setAccountSelectionId,
  setPushNotificationPayload,
  storage,
} from '#/core/storage';
import { ACCESS_TOKEN_OF_DEALER, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { endSession } from './endSession';

jest.mock('#/core/services/crashReports');
jest.mock('#/core/services/cookies', () => ({ clearAll: jest.fn(async () => {}) }));
jest.mock('#/core/services/googleSignIn', () => ({ isSignedIn: jest.fn(() => false), signOut: jest.fn() }));

const LOGOUT = '/en/auth/logout/';

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await signInDealer();
  saveCurrentAccount({ agent_user_id: 77, agent_email: '', agent_name: '' });
  setAccountSelectionId('4821', '77');
  setPushNotificationPayload({ data: { payload: { gcm_webUrl: 'ziredoded://leads' } } });
  storage.set('@appLanguage', 'ar');
  storage.set('@appSiteExtension', '.com');
  queryClient.setQueryData(['listings'], [1]);
});

/** Runs a logout to its end and notes the order of what it does. */
async function logout(leaveAuctions = async () => {}) {
  const order: string[] = [];
  const note = (what: string) => void order.push(what);
  const dispatch = (action: unknown) => {
    note((action as { type: string }).type);
    return action as never;
  };
  const ended = endSession({
    dispatch,
    leaveAuctions,
    before: () => note('before'),
    after: () => note('after'),
  });
  await jest.advanceTimersByTimeAsync(5_000);
  await ended;
  return order;
}

const ORDER = ['before', loggedOut.type, 'after'];
const reports = () => jest.mocked(writeCrashLog).mock.calls.map(([line]) => line.split(' ')[0]);

test('the server learns of it with both tokens, and the device forgets the session', async () => {
  const { calls } = fakeMarketplace({ [LOGOUT]: call => call.answer(200, {}) });
  expect(await logout()).toEqual(ORDER);
  expect(calls).toHaveLength(1);
  expect(calls[0]).toMatchObject({
    method: 'POST',
    path: LOGOUT,
    headers: {
      'X-Access-Token': ACCESS_TOKEN_OF_DEALER,
      'X-REFRESH-TOKEN': 'refresh-1',
      'SELECTED-AGENT-USER-ID': '77',
    },
  });
  expect(
    storage
      .getAllKeys()
      .filter(key => key !== 'REACT_QUERY_OFFLINE_CACHE')
      .sort(),
  ).toEqual(['@appLanguage', '@appSiteExtension']);
  expect(queryClient.getQueryData(['listings'])).toBeUndefined();
  expect(signOut).not.toHaveBeenCalled();
  expect(reports()).toEqual([]);
});

test('what follows, which may be a restart, waits until the server was told', async () => {
  const { calls, paths } = fakeMarketplace({ [LOGOUT]: call => call.answer(200, {}) });
  void send('/slow').catch(() => {});
  await jest.advanceTimersByTimeAsync(0);
  let sent: string[] = [];
  const after = () => void (sent = paths());
  void endSession({ dispatch: jest.fn(), leaveAuctions: async () => {}, after });
  await jest.advanceTimersByTimeAsync(2_000);
  expect(sent).toContain(LOGOUT);
  calls[0]!.drop();
});

test('a logout that is answered as expired is not repeated for whoever has signed in since', async () => {
  const { calls, paths } = fakeMarketplace();
  await logout();
  saveTokens({ access_token: 'next user', refresh_token: 'next user' });
  calls[0]!.answer(401, { status: 'token expired' });
  await jest.advanceTimersByTimeAsync(0);
  expect(paths()).toEqual([LOGOUT]);
});

test('after a deletion there is nothing to tell the server, and nothing to report', async () => {
  const { calls } = fakeMarketplace();
  removeTokens();
  expect(await logout()).toEqual(ORDER);
  expect([calls, reports()]).toEqual([[], []]);
});

test('it ends without a network', async () => {
  fakeMarketplace({ [LOGOUT]: call => call.drop() });
  expect(await logout()).toEqual(ORDER);
  expect(storage.contains('access_token')).toBe(false);
  expect(reports()).toEqual(['REMOVE_DEALERINFO_EXCEPTION']);
});

test('it ends although a step fails and another never does', async () => {
  fakeMarketplace({ [LOGOUT]: call => call.answer(200, {}) });
  jest.mocked(clearCookies).mockRejectedValueOnce(new Error('no cookies'));
  expect(await logout(() => new Promise(() => {}))).toEqual(ORDER);
  expect(storage.contains('access_token')).toBe(false);
  expect(reports()).toEqual(['PROMISE_ALL_LOGOUT_EXCEPTION', 'PROMISE_ALL_LOGOUT_EXCEPTION']);
});

test('two logouts at once tell the server once', async () => {
  const { calls } = fakeMarketplace({ [LOGOUT]: call => call.answer(200, {}) });
  const orders = await Promise.all([logout(), logout()]);
  expect(orders).toEqual([ORDER, ORDER]);
  expect(calls).toHaveLength(1);
});

test('whoever came in through Google leaves there too', async () => {
  fakeMarketplace({ [LOGOUT]: call => call.answer(200, {}) });
  jest.mocked(isSignedIn).mockReturnValueOnce(true);
  await logout();
  expect(signOut).toHaveBeenCalledTimes(1);
});
