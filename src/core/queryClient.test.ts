import { RequestError } from '@sellvane/platform/requests/RequestError';
import { dehydrate } from '@tanstack/react-query';
import { persister, queryClient } from './queryClient';
import { QUERY_CACHE_KEY, removeTokens, saveTokens, storage } from './storage';

test.each([
  ['a lost connection is tried again', new RequestError('cut'), 4],
  ['a refusal is final', new RequestError('refused'), 1],
  ['so is a lost session', new RequestError('loggedOut'), 1],
])('%s', async (_, failure, times) => {
  jest.useFakeTimers();
  const queryFn = jest.fn(() => Promise.reject(failure));
  const result = expect(queryClient.fetchQuery({ queryKey: [failure.kind], queryFn })).rejects.toBe(failure);
  await jest.advanceTimersByTimeAsync(10_000);
  await result;
  expect(queryFn).toHaveBeenCalledTimes(times);
});

test('what must not outlive its screen does not reach the device', async () => {
  const queryFn = async () => 'an address that soon expires';
  const query = { queryKey: ['shown now'], queryFn, gcTime: 0 };
  await queryClient.fetchQuery(query);
  await queryClient.fetchQuery({ queryKey: ['kept'], queryFn });
  expect(dehydrate(queryClient).queries.map(({ queryKey }) => queryKey)).toEqual([['kept']]);
});

test('a late write does not outlive the session', async () => {
  jest.useFakeTimers();
  const write = async () => {
    void persister.persistClient({ buster: '', timestamp: 0, clientState: dehydrate(queryClient) });
    await jest.advanceTimersByTimeAsync(2_000);
    return storage.contains(QUERY_CACHE_KEY);
  };
  saveTokens({ access_token: 'access', refresh_token: 'refresh' });
  expect(await write()).toBe(true);
  storage.remove(QUERY_CACHE_KEY);
  removeTokens();
  expect(await write()).toBe(false);
});

test('results older than a day are neither stored nor restored, however often the app is started', async () => {
  jest.useFakeTimers();
  saveTokens({ access_token: 'access', refresh_token: 'refresh' });
  queryClient.clear();
  const hour = 60 * 60 * 1000;
  const now = Date.now();
  for (const age of [1, 23, 25]) {
    queryClient.setQueryData([`${age} hours old`], 'figures', { updatedAt: now - age * hour });
  }
  const write = async () => {
    void persister.persistClient({ buster: '', timestamp: now, clientState: dehydrate(queryClient) });
    await jest.advanceTimersByTimeAsync(10_000);
  };
  const restored = async () =>
    (await persister.restoreClient())?.clientState.queries.map(each => each.queryKey[0]);

  await write();
  expect(storage.getString(QUERY_CACHE_KEY)).not.toContain('25 hours');
  expect(await restored()).toEqual(['1 hours old', '23 hours old']);
  jest.setSystemTime(now + 2 * hour);
  expect(await restored()).toEqual(['1 hours old']);
});
