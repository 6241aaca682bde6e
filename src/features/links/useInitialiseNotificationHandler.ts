import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { getUserDetails } from '#/core/client';
import { reportAs } from '#/core/reporting';
import { routeName, type ScreenKey } from '#/core/routes';
import {
  checkAuthKeysExistenceIfNotLogout,
  deregisterUserToMoEngage,
  keepNextTap,
  onPushTap,
  registerUserToMoEngage,
} from '#/core/services/push';
import { getPushNotificationPayload, removePushNotificationPayload } from '#/core/storage';
import { checkPermission } from '#/core/utilities';
import { PermissionCodename, useAllPermissions, useCurrentSelectedAccount } from '#/features/session';
import { usePushNotificationHandler } from './usePushNotificationHandler';

const report = reportAs('notificationHandler');

/** These first screens are about to be replaced by home, together with whatever was opened above them. */
const ON_THE_WAY: ScreenKey[] = [
  'PreLoginScreen',
  'AccountSelection',
  'SignNewAgreementScreen',
  'DeleteAccountScreen',
];

/** Tells the push service who may get notifications on this device, and acts on those that are tapped. */
export function useInitialiseNotificationHandler() {
  const permissions = useAllPermissions();
  const mayGetAlerts = checkPermission(permissions, PermissionCodename.ALERTS);
  const hasArrived = useHasArrived();
  const isShutOut = useCurrentSelectedAccount().agent_user_id !== undefined && !mayGetAlerts;
  const { redirectHandler } = usePushNotificationHandler();

  useEffect(() => {
    if (permissions.length > 0) register(mayGetAlerts).catch(report);
  }, [permissions, mayGetAlerts]);

  const redirect = useEffectEvent(redirectHandler);
  useEffect(() => {
    if (!hasArrived) return;
    if (isShutOut) {
      // Kept, a tap would open its page at the next agency.
      onPushTap(() => {});
      removePushNotificationPayload();
      return keepNextTap;
    }
    if (!mayGetAlerts) return;
    checkAuthKeysExistenceIfNotLogout();
    onPushTap(tap => redirect(tap));
    // The tap that has started the app, if one has.
    redirect(getPushNotificationPayload());
    removePushNotificationPayload();
    return keepNextTap;
  }, [mayGetAlerts, isShutOut, hasArrived]);
}

async function register(mayGetAlerts: boolean) {
  if (!mayGetAlerts) return deregisterUserToMoEngage();
  const user = (await getUserDetails())?.user_data;
  if (user?.user_id) registerUserToMoEngage(String(user.user_id), user.email ?? '');
}

/** Whether the user has come to where the sign-in leads. */
function useHasArrived() {
  const navigation = use(NavigationContainerRefContext);
  return useSyncExternalStore(
    onChange => navigation?.addListener('state', onChange) ?? (() => {}),
    () => {
      const first = navigation?.getRootState()?.routes[0]?.name;
      return first !== undefined && !ON_THE_WAY.some(screen => routeName(screen) === first);
    },
  );
}
