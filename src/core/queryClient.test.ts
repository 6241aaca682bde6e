import { RefusedError } from './client';
import { queryClient } from './queryClient';

test.each([
  ['a lost connection is tried again', new TypeError('Network request failed'), 4],
  ['a refusal is final', new RefusedError({}), 1],
  ['so is a lost session', new Error('LoggedOut: https://dubai.example.com/'), 1],
])('%s', async (_, failure, times) => {
  jest.useFakeTimers();
  const queryFn = jest.fn(() => Promise.reject(failure));
  const result = expect(queryClient.fetchQuery({ queryKey: [times, failure.message], queryFn })).rejects.toBe(
    failure,
  );
  await jest.advanceTimersByTimeAsync(10_000);
  await result;
  expect(queryFn).toHaveBeenCalledTimes(times);
});
