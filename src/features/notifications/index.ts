export { NotificationBtn } from './NotificationBtn';
export { NotificationsPreferencesModal } from './NotificationsPreferencesModal';
