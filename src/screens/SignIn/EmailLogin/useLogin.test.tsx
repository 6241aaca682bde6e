import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { toasts } from '@sellvane/platform/overlay/toasts';
import { Toast } from '#/components/Toast';
import { fakeMarketplace } from '#/core/client/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { useLogin } from './useLogin';

const INCORRECT = /incorrect/i;
const GENERIC = /something went wrong/i;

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
  fakeMarketplace({
    '/en/auth/login/': call => {
      if (!call.form.password) call.answer(200, { token: 'temporary' });
      else if (answer) call.answer(...answer);
      else call.drop();
    },
  });
  fireEvent.press(screen.getByText('Log in'));
  await act(() => jest.advanceTimersByTimeAsync(0));
}

beforeEach(() => {
  jest.useFakeTimers();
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
});

test('what a wrong password was told does not outlast the right one', async () => {
  const { store } = draw();
  await logIn([401, {}]);
  screen.getByText(INCORRECT);
  await logIn([200, { access_token: 'access', refresh_token: 'refresh' }]);
  expect(store.getState().authState.isLoggedIn).toBe(true);
  expect(screen.queryByTestId('general-toast')).toBeNull();
});
