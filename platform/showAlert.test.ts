/*
 * Plays the app's return by calling the listener that `showAlert` registers.
 */
import { Alert, AppState } from 'react-native';
import { showAlert } from './showAlert';

test('an alert that falls due while the app is away waits for the return', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  AppState.currentState = 'background';
  const closed = showAlert('Connection error', 'Please check your connection');
  const [, tell] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  tell('background');
  // Lets pending promise callbacks run, so that an alert opened too early would be noticed.
  await null;
  expect(alert).not.toHaveBeenCalled();

  tell('active');
  await null;
  alert.mock.lastCall![2]![0]!.onPress!();
  await closed;
});
