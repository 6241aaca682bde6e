/*
 * Runs useLogin through a one-button component against a fake marketplace, and reads the outcome
 * from the toast, the store and the stored access token. The toast is drawn beside the button
 * because the hook renders nothing itself. logIn plays a whole try with a chosen answer; leave
 * unmounts the screen midway and hands back the open request, so that a test can answer it
 * afterwards.
 */
import { toasts } from '@sellvane/platform/overlay/toasts';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Toast } from '#/components/Toast';
import { getAccessToken } from '#/core/storage';
import { fakeMarketplace } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { spoken } from '#test/spoken';
import { useLogin } from './useLogin';

const INCORRECT = /incorrect/i;
const GENERIC = /something went wrong/i;

type Call = ReturnType<typeof fakeMarketplace>['calls'][number];

function Login() {
  const { submit } = useLogin();
  return <Text onPress={() => submit('dealer@example.com', 'secret')}>Log in</Text>;
}

const draw = () =>
  renderWithProviders(
    <>
      <Login />
      <Toast />
    </>,
  );

/** The temporary token is granted; the password gets this answer, or none. */
async function logIn(answer?: readonly [status: number, body: unknown]) {
  // Both requests go to this one path, and only the password in the form tells them apart.
  fakeMarketplace({
    '/en/auth/login/': call => {
      if (!call.form.password) call.answer(200, { token: 'temporary' });
      else if (answer) call.answer(...answer);
      else call.drop();
    },
  });
  fireEvent.press(screen.getByText('Log in'));
  // Each of its two requests waits a second for another one that is under way.
  await act(() => jest.advanceTimersByTimeAsync(2_000));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Toasts are kept outside the rendered tree, so one left by an earlier test would still count
  // here.
  toasts.closeAll();
});

test.each([
  ['a refusal', [401, { message: 'Wrong password' }], INCORRECT],
  ['no network', undefined, GENERIC],
  ['a back end in trouble', [503, { detail: 'Busy' }], GENERIC],
  ["a hotel's page", [200, '<html>'], GENERIC],
] as const)('%s is told as what it is', async (_, answer, text) => {
  draw();
  await logIn(answer);
  expect(screen.getByTestId('general-toast')).toHaveTextContent(text);
  expect(spoken()).toEqual([expect.stringMatching(text)]);
});

test('each try is told its own reason', async () => {
  draw();
  await logIn([401, {}]);
  await logIn([503, {}]);
  // getByTestId throws on more than one match, so this also proves that the second reason replaced
  // the first.
  expect(screen.getByTestId('general-toast')).toHaveTextContent(GENERIC);
});

test('what a wrong password was told does not outlast the right one', async () => {
  const { store } = draw();
  await logIn([401, {}]);
  // Throws when the text is missing, which makes sure there was a toast to close before the second
  // try.
  screen.getByText(INCORRECT);
  await logIn([200, { access_token: 'access', refresh_token: 'refresh' }]);
  expect(store.getState().authState.isLoggedIn).toBe(true);
  expect(screen.queryByTestId('general-toast')).toBeNull();
});

describe('a login that was left before its answer', () => {
  const session = { access_token: 'left', refresh_token: 'left' };

  async function leave() {
    const screenLeft = draw();
    const { calls } = fakeMarketplace({
      '/en/auth/login/': call => !call.form.password && call.answer(200, { token: 'temporary' }),
    });
    fireEvent.press(screen.getByText('Log in'));
    await act(() => jest.advanceTimersByTimeAsync(0));
    screenLeft.unmount();
    // The last request made before unmounting, which the handler above leaves open if it carries
    // the password.
    return calls.at(-1)!;
  }
  const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

  test('opens no session any more', async () => {
    const left = await leave();
    left.answer(200, session);
    await settle();
    expect(getAccessToken()).toBeUndefined();
  });

  test.each([
    ['grants a session', (call: Call) => call.answer(200, session)],
    ['refuses', (call: Call) => call.answer(401, {})],
    ['never comes', (call: Call) => call.drop()],
  ])('does nothing to the next session when its answer %s', async (_, end) => {
    const left = await leave();
    draw();
    await logIn([200, { access_token: 'next', refresh_token: 'next' }]);
    // The old answer comes only after the next session is open. The two sessions have different
    // tokens, so 'next' shows that nothing was overwritten or removed.
    end(left);
    await settle();
    expect(getAccessToken()).toBe('next');
    expect(screen.queryByTestId('general-toast')).toBeNull();
  });
});
