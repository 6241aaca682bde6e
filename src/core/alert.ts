import { Alert } from 'react-native';

/** The system's own alert, with its one button. */
export const showAlert = (title: string, message: string) => Alert.alert(title, message);
