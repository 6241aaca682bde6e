import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act } from '@testing-library/react-native';
import { send, sendOrFind } from '#/core/client';
import { type TextKey, translate } from '#/core/texts';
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

const NEVER = new Promise<never>(() => {});

test.each<[string, (call: FakeCall) => void, { told?: TextKey; isFound: boolean | typeof NEVER }]>([
  [
    'a refusal',
    call => call.answer(400, { message: 'Too few credits' }),
    { told: 'generic_error', isFound: false },
  ],
  [
    'a refusal that looks good',
    call => call.answer(200, { errors: ['Too few credits'] }),
    { told: 'generic_error', isFound: false },
  ],
  ['a time-out', () => {}, { told: 'no_answer', isFound: false }],
  ['a cut connection', call => call.drop(), { told: 'no_answer', isFound: false }],
  [
    'a back end in trouble',
    call => call.answer(504, { message: 'timeout' }),
    { told: 'no_answer', isFound: false },
  ],
  ['a line that stays dead', call => call.drop(), { told: 'no_answer', isFound: NEVER }],
  ['a back end under load', call => call.answer(429, {}), { told: 'no_answer', isFound: false }],
  ["a proxy's page", call => call.answer(502, '<html>'), { told: 'no_answer', isFound: false }],
  ["a hotel's page", call => call.answer(200, '<html>'), { told: 'no_answer', isFound: false }],
  ['a lost answer to a change that was made', call => call.drop(), { isFound: true }],
  ['the refusal of its repeat', call => call.answer(400, {}), { isFound: true }],
])('%s: what is asked for again, and what is told', async (_, reply, { told, isFound }) => {
  jest.useFakeTimers();
  await signInDealer();
  fakeMarketplace({ '/change': reply });
  const find = jest.fn(async () => isFound);
  const onSuccess = jest.fn();
  const change = () => sendOrFind(() => send('/change'), find);

  const { result, store } = renderHookWithProviders(() => useApiMutation(change, { onSuccess }));
  await act(async () => {
    void result.current[0]();
    await jest.advanceTimersByTimeAsync(20_000);
  });
  expect(store.getState().toastState.toastMsg).toBe(told ? translate(told) : '');
  expect(find).toHaveBeenCalled();
  expect(onSuccess).toHaveBeenCalledTimes(isFound === true ? 1 : 0);
  expect(result.current[1].isLoading).toBe(false);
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
