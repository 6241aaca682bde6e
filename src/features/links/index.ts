export { isDALink } from './deeplinks';
export { useInitialiseNotificationHandler } from './useInitialiseNotificationHandler';
export { usePushNotificationHandler } from './usePushNotificationHandler';
