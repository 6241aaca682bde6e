import { Alert } from 'react-native';

/** Resolves when the alert has closed, by its button or by a tap outside. */
export const showAlert = (title: string, message: string, button = 'OK') =>
  new Promise<void>(close =>
    Alert.alert(title, message, [{ text: button, onPress: () => close() }], {
      cancelable: true,
      onDismiss: () => close(),
    }),
  );
