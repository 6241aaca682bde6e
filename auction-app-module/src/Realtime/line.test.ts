import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import type { RealtimeConnection } from './connection';
import { useIsUpToDate, watchLine } from './line';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A database that answers when the test says so. */
function startWatching() {
  const answers: (() => void)[] = [];
  let tellConnection: () => void;
  let tellAppState: (state: AppStateStatus) => void;
  const goOnline = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = listener;
    return { remove: () => {} };
  });
  const end = watchLine({
    ref: () => ({}),
    get: () => new Promise<void>(resolve => answers.push(resolve)),
    onValue: (_: unknown, listener: () => void) => {
      tellConnection = listener;
      return () => {};
    },
    goOffline: () => {},
    goOnline,
  } as unknown as RealtimeConnection);
  const { result } = renderHook(useIsUpToDate);
  return {
    end: () => act(end),
    isUpToDate: () => result.current,
    reopened: () => goOnline.mock.calls.length,
    questions: () => answers.length,
    connection: () => act(() => tellConnection()),
    app: (state: AppStateStatus) => act(() => tellAppState(state)),
    answer: () => act(async () => answers.at(-1)!()),
    pass: (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000)),
  };
}

test('"connected" is not enough: what was missed has to be there', async () => {
  const line = startWatching();
  line.connection();
  expect(line.isUpToDate()).toBe(false);
  await line.answer();
  expect(line.isUpToDate()).toBe(true);
  line.connection();
  expect(line.isUpToDate()).toBe(false);
  line.end();
});

test('a silent line is opened anew within seconds, and gets more time at each try', async () => {
  const line = startWatching();
  line.connection();
  await line.answer();
  await line.pass(6);
  expect([line.isUpToDate(), line.reopened()]).toEqual([false, 1]);
  await line.pass(5);
  expect(line.reopened()).toBe(1);
  await line.pass(1);
  expect(line.reopened()).toBe(2);
  await line.answer();
  expect(line.isUpToDate()).toBe(true);
  line.end();
});

test('in the background nothing is asked, and a return trusts nothing that was shown before', async () => {
  const line = startWatching();
  line.connection();
  await line.answer();
  const asked = line.questions();
  line.app('background');
  await line.pass(20);
  expect(line.questions()).toBe(asked);
  line.app('active');
  expect([line.isUpToDate(), line.reopened()]).toEqual([false, 0]);
  await line.answer();
  expect(line.isUpToDate()).toBe(true);

  line.app('background');
  await line.pass(60);
  line.app('active');
  expect(line.reopened()).toBe(1);

  // Left again before the new line has answered.
  line.app('background');
  line.app('active');
  expect(line.reopened()).toBe(2);
  line.end();
});
