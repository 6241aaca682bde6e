import { Linking } from 'react-native';
import { phoneSystem } from '@sellvane/platform/phoneSystem';

/** Whether the system lets the app show notifications. Rejects when it cannot be asked. */
export const checkNotificationPermission = async () => phoneSystem().areNotificationsAllowed();

/** The app's page in the system's settings. */
export const openSystemSettings = () => Linking.openSettings();
