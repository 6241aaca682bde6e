import { phoneSystem } from '@sellvane/platform/phoneSystem';
import { Linking } from 'react-native';

/** Whether the system lets the app show notifications. Rejects when it cannot be asked. */
export const checkNotificationPermission = async () => phoneSystem().areNotificationsAllowed();

/** The app's page in the system's settings. */
export const openSystemSettings = () => Linking.openSettings();
