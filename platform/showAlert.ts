import { Alert, AppState } from 'react-native';

/**
 * Resolves when the alert has closed, by its button or by a tap outside. No phone ever shows one that opens while the app is
 * away, so it waits for the return.
 */
export async function showAlert(title: string, message: string, button = 'OK') {
  if (AppState.currentState === 'background') await returnToApp();
  return new Promise<void>(close =>
    Alert.alert(title, message, [{ text: button, onPress: () => close() }], {
      cancelable: true,
      onDismiss: () => close(),
    }),
  );
}

const returnToApp = () =>
  new Promise<void>(resolve => {
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
