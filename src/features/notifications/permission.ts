import { ExceptionContexts, reportAs } from '#/core/reporting';
import { checkNotificationPermission, openSystemSettings } from '#/core/services/notificationPermission';

/** The system's notification permission; nothing when it could not be asked, which is reported. */
export const readNotificationPermission = () =>
  checkNotificationPermission().catch(reportAs(ExceptionContexts.CHECKING_NOTIFICATION_PERMISSION));

/** Sends the dealer to the system's settings, where alone the permission changes. It does not wait for the return. */
export function requestNotificationPermission() {
  openSystemSettings().catch(reportAs(ExceptionContexts.NOTIFICATION_PREFERENCE_SETTINGS_OPEN));
}
