import { Icon } from '#/components/Icon';
import { PageEntry } from '#/components/PageEntry';
import { useRoutes } from '#/core/routes';

export function NotificationPreferenceOptions() {
  const routes = useRoutes();
  return (
    <PageEntry
      testID="notification-preferences-nav-btn"
      title="account_screen.notification.text"
      picture={<Icon name="notifications-active" size="xl" color="$primary500" />}
      onPress={() => routes.open('NotificationPreference')}
    />
  );
}
