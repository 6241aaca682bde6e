import { useNavigation } from '@react-navigation/native';
import { isLate, useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { sessionOwner } from '#/core/client';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { getNotificationPermissions, setNotificationPreference } from '#/core/storage';
import { createNotificationDataPayload, type Override } from '#/features/notifications/preferences';
import { getNotificationDataApi, updateNotificationDataApi } from '#/features/notifications/preferencesApi';
import { readNotificationPermission } from '#/features/notifications/usePermissionPrompt';
import { useReturnToApp } from '#/features/notifications/useReturnToApp';
import { initialState, preferenceReducer } from './preferenceReducer';

/** The preference screen's state, with all that it asks of the service, the system and the device. */
export function useNotificationPreferences() {
  const showToast = useShowToast();
  const closeToast = useCloseToast();
  const navigation = useNavigation();
  const { handleError } = useApiErrorHandler();
  const newest = useNewestOnly();
  const [state, send] = useReducer(preferenceReducer, initialState);
  const [isAboveTabs] = useState(() => navigation.getState()?.index === 1);

  const checkPermission = async () => {
    const isPermitted = await readNotificationPermission();
    if (isPermitted !== undefined) send({ type: 'permissionChecked', isPermitted });
  };

  const fetchGroups = () =>
    newest(getNotificationDataApi).catch((error: unknown) => {
      if (!isLate(error)) exceptionHandler(ExceptionContexts.GET_NOTIFICATIONS_ITEM_EXCEPTION, error);
      handleError(error);
      return null;
    });

  const [load, isLoading] = useOnce(async () => {
    // Saving sends all of them, so what another window has changed must be known.
    const groups = await fetchGroups();
    const isPermitted = await readNotificationPermission();
    const owner = sessionOwner();
    const followed = getNotificationPermissions();
    // On the first visit there is nothing to follow: whatever has changed before was in the time of another user.
    const wasOn = followed.owner === owner ? followed.isAllowed : isPermitted;
    if (wasOn !== undefined) setNotificationPreference({ isAllowed: wasOn, owner });
    send({ type: 'loaded', groups, wasOn: wasOn ?? false });
    if (isPermitted !== undefined) send({ type: 'permissionChecked', isPermitted });
  });
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);

  useReturnToApp(() => {
    if (isAboveTabs) void checkPermission();
  });

  /** Only what the dealer has asked for is answered with a toast. */
  const save = (override: Override) => {
    const update = createNotificationDataPayload(override, state.selectedNotification, state.groups ?? []);
    setNotificationPreference({ isAllowed: state.isMasterOn, owner: sessionOwner() });
    return newest(() => updateNotificationDataApi(update)).then(
      () => {
        send({ type: 'saved', groups: update.formattedData, sent: state.selectedNotification });
        if (!override) showToast('success', 'account_screen.notification.success_message');
      },
      (error: unknown) => {
        if (isLate(error)) return;
        exceptionHandler(ExceptionContexts.UPDATE_NOTIFICATION_PREFERENCES_EXCEPTION, error);
        send({ type: 'saveFailed' });
        if (!override) showToast('warning', 'oops');
      },
    );
  };
  const [update, isUpdating] = useOnce(() => {
    closeToast();
    return save('');
  });

  const { override } = state;
  const followPermission = useEffectEvent(save);
  useEffect(() => {
    if (override) void followPermission(override);
  }, [override]);

  return {
    ...state,
    isLoading: state === initialState || isLoading || Boolean(override),
    isUpdating,
    onLoadAgain: () => void load(),
    onUpdate: () => void update(),
    onToggleMaster: () => send({ type: 'masterToggled' }),
    onToggleGroup: (slug: string) => send({ type: 'groupToggled', slug }),
    onCloseSheet: () => send({ type: 'sheetClosed' }),
  };
}
