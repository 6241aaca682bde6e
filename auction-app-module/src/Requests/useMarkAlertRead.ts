import { useEffect } from 'react';
import { markNotificationAsRead } from '../Api/users';
import { useAuctionStore, useAuctionUser } from '../State/hooks';
import { setUserNotifications } from '../State/userState';

export function useMarkAlertRead(notificationId: number | undefined) {
  const store = useAuctionStore();
  const userId = useAuctionUser()?.id;

  useEffect(() => {
    if (notificationId === undefined || userId === undefined) return;
    // An alert that stays unread is not worth a message.
    markNotificationAsRead(notificationId).catch(() => {});
    const alerts = store.getState().user.userNotifications;
    if (!alerts.some(({ id }) => id === notificationId)) return;
    store.dispatch(
      setUserNotifications(
        alerts.map(alert => (alert.id === notificationId ? { ...alert, is_read: true } : alert)),
      ),
    );
  }, [notificationId, userId, store]);
}
