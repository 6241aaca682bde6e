import { RequestError } from '@sellvane/platform/requests/RequestError';
import { byAnybody } from '@sellvane/platform/requests/sendOrFind';
import { act } from '@testing-library/react-native';
import { confirmed, send, sendOrFind } from '#/core/client';
import { translate } from '#/core/texts';
import { type FakeCall, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { useApiMutation } from './useApiMutation';

test('two quick calls send one request and are followed up once; the next call sends again', async () => {
  const request = jest.fn(async () => 'done');
  const onSuccess = jest.fn();
  const { result } = renderHookWithProviders(() => useApiMutation(() => request(), { onSuccess }));
  const [mutate] = result.current;
  await act(() => Promise.all([mutate(), mutate()]));
  expect([request.mock.calls.length, onSuccess.mock.calls.length]).toEqual([1, 1]);
  await act(() => mutate());
  expect(request).toHaveBeenCalledTimes(2);
});

test('a failure is not told any longer than until the next try', async () => {
  const request = jest.fn(async () => 'done').mockRejectedValueOnce(new RequestError('offline'));
  const { result, store } = renderHookWithProviders(() => useApiMutation(() => request()));
  await act(() => result.current[0]());
  expect(store.getState().toastState.showToast).toBe(true);
  await act(() => result.current[0]());
  expect(store.getState().toastState.showToast).toBe(false);
});

const GENERIC = translate('generic_error');
const NO_ANSWER = translate('no_answer');

test.each<[string, (call: FakeCall) => void, { told: string; isFound: boolean }]>([
  ['a refusal', call => call.answer(400, { message: 'Too few credits' }), { told: GENERIC, isFound: false }],
  [
    'a refusal that looks good',
    call => call.answer(200, { errors: ['Too few credits'] }),
    { told: GENERIC, isFound: false },
  ],
  ['a time-out', () => {}, { told: NO_ANSWER, isFound: false }],
  ['a cut connection', call => call.drop(), { told: NO_ANSWER, isFound: false }],
  [
    'a back end in trouble',
    call => call.answer(504, { message: 'timeout' }),
    { told: NO_ANSWER, isFound: false },
  ],
  ['a back end under load', call => call.answer(429, {}), { told: NO_ANSWER, isFound: false }],
  ["a proxy's page", call => call.answer(502, '<html>'), { told: NO_ANSWER, isFound: false }],
  ["a hotel's page", call => call.answer(200, '<html>'), { told: NO_ANSWER, isFound: false }],
  ['a lost answer to a change that was made', call => call.drop(), { told: '', isFound: true }],
  ['the refusal of its repeat', call => call.answer(400, {}), { told: '', isFound: true }],
])('%s: what is asked for again, and what is told', async (_, reply, { told, isFound }) => {
  jest.useFakeTimers();
  await signInDealer();
  fakeMarketplace({ '/purchase': reply });
  const find = jest.fn(async () => (isFound ? ['made'] : []));
  const onSuccess = jest.fn();
  const purchase = () =>
    sendOrFind({
      name: 'purchase',
      send: async () => void confirmed(await send('/purchase')),
      search: byAnybody(find),
      resultOf: () => {},
    });

  const { result, store } = renderHookWithProviders(() => useApiMutation(purchase, { onSuccess }));
  await act(async () => {
    void result.current[0]();
    await jest.advanceTimersByTimeAsync(20_000);
  });
  expect(store.getState().toastState.toastMsg).toBe(told);
  expect(find).toHaveBeenCalled();
  expect(onSuccess).toHaveBeenCalledTimes(isFound ? 1 : 0);
  expect(result.current[1].isLoading).toBe(false);
});

test('what is found once the line is back is told in place of "no answer came", and followed up', async () => {
  jest.useFakeTimers();
  await signInDealer();
  const find = jest.fn(async () => ['made']).mockRejectedValueOnce(new RequestError('cut'));
  const onSuccess = jest.fn();
  const purchase = () =>
    sendOrFind({
      name: 'purchase',
      send: () => Promise.reject(new RequestError('cut')),
      search: byAnybody(find),
      resultOf: () => 'bought',
    });
  const { result, store } = renderHookWithProviders(() => useApiMutation(purchase, { onSuccess }));
  await act(() => result.current[0]());
  expect([store.getState().toastState.toastMsg, onSuccess.mock.calls]).toEqual([NO_ANSWER, []]);
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(store.getState().toastState.toastMsg).toBe(translate('late_success'));
  expect(onSuccess.mock.calls).toEqual([['bought', undefined]]);
});

test('nobody is told of a late answer', async () => {
  const onFailure = jest.fn();
  const { result, store } = renderHookWithProviders(() =>
    useApiMutation(() => Promise.reject(new RequestError('late')), { onFailure }),
  );
  await act(() => result.current[0]());
  expect(store.getState().toastState.showToast).toBe(false);
  expect(onFailure).not.toHaveBeenCalled();
});
