import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { KitProvider } from '#/components/kit';
import { commonState, setNotificationDetails } from '#/core/state/commonState';
import { NotificationAlert } from '.';

afterEach(() => jest.useRealTimers());

test('the alert goes five seconds after it came, also with another message; a new one has its own time', async () => {
  jest.useFakeTimers();
  const store = configureStore({ reducer: { commonState } });
  await render(
    <Provider store={store}>
      <KitProvider colorMode="light">
        <NotificationAlert />
      </KitProvider>
    </Provider>,
  );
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
