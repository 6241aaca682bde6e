import { act } from '@testing-library/react-native';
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

test.each([
  ['a time-out is told, and the screen stays', 'Timeout: /listing/', true],
  ['a failure that nobody knows is told', 'Network request failed', true],
  ['a late answer is not', 'LateAnswer', false],
])('%s', async (_, message, isTold) => {
  const onFailure = jest.fn();
  const { result, store } = renderHookWithProviders(() =>
    useApiMutation(() => Promise.reject(new Error(message)), { onFailure }),
  );
  await act(() => result.current[0]());
  expect(store.getState().toastState.showToast).toBe(isTold);
  expect(onFailure).toHaveBeenCalledTimes(Number(isTold));
  expect(result.current[1].isLoading).toBe(false);
});
