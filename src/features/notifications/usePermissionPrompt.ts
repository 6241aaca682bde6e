/*
 * Opens the question once the permission could be read, and carries out the answer. Accepting
 * leads to the preferences screen if the permission is there, otherwise to the system's settings.
 * The ref `isInSettings` remembers that trip until the app is in front again, when the permission
 * is read anew and a message says where to find the switch. Skipping shows such a message at once.
 */
import { useNavigation } from '@react-navigation/native';
import { isWeb } from '@sellvane/platform/device';
import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { useEffect, useRef, useState } from 'react';
import { sessionOwner } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { checkNotificationPermission, openSystemSettings } from '#/core/services/notificationPermission';
import { setNotificationDetails } from '#/core/state/commonState';
import { useAppDispatch } from '#/core/state/hooks';
import { setNotificationPreference, wasAskedForNotifications } from '#/core/storage';
import { translate } from '#/core/texts';
import { useIsAutoAgent } from '#/features/session';
import { useReturnToApp } from './useReturnToApp';

/** When the question about notifications is asked, once a device, and what its answers do. */
export function usePermissionPrompt() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const routes = useRoutes();
  const isAutoAgent = useIsAutoAgent();
  const [isOpen, setOpen] = useState(false);
  const [isGranted, setGranted] = useState(false);
  // A ref, because nothing on the screen depends on it and a change needs no new render.
  const isInSettings = useRef(false);
  const onceClosed = useOnceClosed();

  useEffect(() => {
    if (isWeb || !isAutoAgent || wasAskedForNotifications()) return;
    void readNotificationPermission().then(answer => {
      // The permission could not be read. Nothing is stored then, so this failure does not use up
      // the question.
      if (answer === undefined) return;
      // Stored when the question is shown and not when it is answered, so leaving the app with the
      // dialog open still counts as asked.
      setNotificationPreference({ isAllowed: answer, owner: sessionOwner() });
      setGranted(answer);
      setOpen(true);
    });
  }, [isAutoAgent]);

  const sayWhereToFindIt = (isOn: boolean) => {
    const text = isOn ? 'setLaterInAccount' : 'turnOnAccountLater';
    const message = translate(`account_screen.notification.${text}`);
    dispatch(setNotificationDetails({ open: true, message }));
  };

  useReturnToApp(() => {
    const isOnFirstTab = navigation.getState()?.index === 0;
    // The app also comes to the front for other reasons, which are passed over. On another tab the
    // ref stays set, and the message waits for a later return on the first one.
    if (!isInSettings.current || !isOnFirstTab) return;
    // Cleared before the permission is read, so a second return in the meantime does not repeat
    // the message.
    isInSettings.current = false;
    // A failed read counts as granted here, which picks the text `setLaterInAccount`.
    void readNotificationPermission().then(answer => sayWhereToFindIt(answer ?? true));
  });

  return {
    isOpen,
    isGranted,
    onAccept: () => {
      setOpen(false);
      if (isGranted) {
        // Handed over instead of called directly, as the dialog has only just been told to close.
        onceClosed(() => routes.open('NotificationPreference'));
      } else if (!isInSettings.current) {
        isInSettings.current = true;
        requestNotificationPermission();
      }
    },
    onSkip: () => {
      sayWhereToFindIt(isGranted);
      setOpen(false);
    },
  };
}

/** The system's notification permission; nothing when it could not be asked, which is reported. */
export const readNotificationPermission = () =>
  checkNotificationPermission().catch(reportAs(ExceptionContexts.CHECKING_NOTIFICATION_PERMISSION));

/** Sends the dealer to the system's settings, where alone the permission changes. It does not wait for the return. */
export function requestNotificationPermission() {
  openSystemSettings().catch(reportAs(ExceptionContexts.NOTIFICATION_PREFERENCE_SETTINGS_OPEN));
}
