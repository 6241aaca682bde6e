import { act, fireEvent, screen } from '@testing-library/react-native';
import { setNotificationDetails } from '#/core/state/commonState';
import { renderWithProviders } from '#test/renderWithProviders';
import { NotificationAlert } from '.';

afterEach(() => jest.useRealTimers());

test('the alert goes five seconds after it came, also with another message; a new one has its own time', async () => {
  jest.useFakeTimers();
  const { store } = renderWithProviders(<NotificationAlert />);
  const open = (message: string) =>
    act(async () => void store.dispatch(setNotificationDetails({ open: true, message })));
  const pass = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));

  await open('first');
  await pass(4);
  await open('second');
  screen.getByText('second');
  await pass(1);
  expect(screen.queryByText('second')).toBeNull();

  await open('third');
  await pass(4);
  await fireEvent.press(screen.getByTestId('notification-alert-close'));
  await open('fourth');
  await pass(4);
  screen.getByText('fourth');
});
