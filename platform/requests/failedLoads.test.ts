/*
 * Renders both hooks in one component outside any navigator, so that they share the default set of
 * loads.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFailedLoad, useLoadAgain } from './failedLoads';

test('a try that comes while a part is still loading counts for that part too, once', () => {
  const [tell, loadAgain] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(
    (load: { failure?: Error; isLoading: boolean }) => {
      useFailedLoad(load.failure, { tell, loadAgain, isLoading: load.isLoading });
      return useLoadAgain();
    },
    { initialProps: { isLoading: true } },
  );
  const fail = () => rerender({ failure: new Error('Network request failed'), isLoading: false });

  // Another part of the screen has failed before.
  act(() => result.current());
  expect(loadAgain).not.toHaveBeenCalled();
  // The try came while `isLoading` was true, so this failure loads again at once. It is noted as
  // seen before that, and therefore not told.
  fail();
  expect([loadAgain.mock.calls.length, tell.mock.calls.length]).toEqual([1, 0]);

  rerender({ isLoading: true });
  fail();
  expect([loadAgain.mock.calls.length, tell.mock.calls.length]).toEqual([1, 1]);

  // What has come in the end is not asked for again.
  rerender({ isLoading: true });
  act(() => result.current());
  rerender({ isLoading: false });
  // The good end has already used up the try that was due, so this later failure is only told.
  fail();
  expect([loadAgain.mock.calls.length, tell.mock.calls.length]).toEqual([1, 2]);
});
