/*
 * Tests the toast from request to disappearance, with the clock in the tests' hands. Requests go
 * into the store through ask, seconds go by through pass, and shown reads the texts back from the
 * screen. Waits of 5.9 and 6.1 seconds look at both sides of the six-second limit. The later tests
 * send the app to the background and back, where successes, failures and failed reads fare
 * differently.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { toasts } from '@sellvane/platform/overlay/toasts';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, type AppStateStatus, Pressable } from 'react-native';
import { useFailedRead } from '#/core/requests';
import { type ToastType, updateToastState } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { renderWithProviders } from '#test/renderWithProviders';
import { Toast } from '.';

let ask: (toastMsg: string, toastType?: ToastType) => Promise<void>;

beforeEach(async () => {
  // Faked before the render, so that timers set while mounting already obey the tests.
  jest.useFakeTimers();
  const { store } = renderWithProviders(<Toast />);
  ask = (toastMsg, toastType = 'success') =>
    act(async () => {
      store.dispatch(updateToastState({ showToast: true, toastType, toastMsg }));
    });
});

afterEach(() => {
  // The last toast goes with its time.
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

const pass = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));
/**
 * The pattern matches any text of at least one character, so an empty list means that no toast is
 * up.
 */
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('a toast stays for its six seconds, whatever is asked for meanwhile', async () => {
  await ask('saved');
  await pass(2);
  await ask('sent');
  await pass(3.9);
  // 2 + 3.9 seconds make 5.9 since "saved"; the request made at second 2 was dropped, not queued.
  expect(shown()).toEqual(['saved']);
  await pass(0.2);
  expect(shown()).toEqual([]);
  await ask('deleted');
  expect(shown()).toEqual(['deleted']);
});

test('one that was closed by hand takes nothing from the time of the next', async () => {
  await ask('saved');
  await pass(5);
  await fireEvent.press(screen.getByTestId('general-toast-close-btn'));
  expect(shown()).toEqual([]);
  await ask('sent');
  // "saved" would have ended one second into this wait; a timer left over from it must not take
  // "sent" along.
  await pass(5.9);
  expect(shown()).toEqual(['sent']);
});

test('one that is closed for another gives way to it at once', async () => {
  await ask('saved');
  await act(async () => toasts.closeAll());
  await ask('signed out');
  expect(shown()).toEqual(['signed out']);
});

describe('while the user looks at another app', () => {
  // Tells every listener ever registered on the mock, whatever event it asked for, since the
  // event's name is skipped.
  const become = (state: AppStateStatus) =>
    act(async () => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(state)));

  test('a failure waits, and can be read after the return', async () => {
    await ask('refused', 'error');
    await become('background');
    await pass(60);
    await become('active');
    // The 60 seconds away do not count: the failure has its full six from the return.
    await pass(5.9);
    expect(shown()).toEqual(['refused']);
    await pass(0.2);
    expect(shown()).toEqual([]);
  });

  test.each([
    ['goes by', () => pass(60)],
    ['is slept through by the phone and its timers', async () => jest.setSystemTime(Date.now() + 60_000)],
  ])('the time of a success %s: it may be one no longer', async (_, stayAway) => {
    // In the second case only the clock moves and no timer fires, so the toast's age has to be
    // judged by the time at the return.
    await ask('your bid is the highest');
    await become('background');
    await stayAway();
    await become('active');
    expect(shown()).toEqual([]);
  });

  const { Navigator, Screen } = createNativeStackNavigator();

  test.each([
    ['in a screen is asked for again at the return, without a word', true, []],
    ['in no screen is not, and its failure can be read', false, [translate('generic_error')]],
  ])('what fails to load %s', async (_, isInScreen, told) => {
    const loadAgain = jest.fn();
    const Page = () => {
      const [failure, setFailure] = useState<Error>();
      useFailedRead(failure, loadAgain);
      return (
        <Pressable testID="fail" onPress={() => setFailure(new Error('Bad gateway'))}>
          <Toast />
        </Pressable>
      );
    };
    renderWithProviders(
      isInScreen ? (
        <Navigator>
          <Screen name="Page" component={Page} />
        </Navigator>
      ) : (
        <Page />
      ),
    );
    await become('background');
    // The read fails while the app is in the background, so its outcome shows only after the
    // return.
    fireEvent.press(screen.getByTestId('fail'));
    await pass(60);
    await become('active');
    expect([loadAgain.mock.calls.length, shown()]).toEqual([isInScreen ? 1 : 0, told]);
  });
});
