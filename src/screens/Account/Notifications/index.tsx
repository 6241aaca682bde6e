import { Text } from '#/components/kit';
import { PagedList } from '#/components/PagedList';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { Page } from '../Page';
import { NotificationRow } from './NotificationRow';
import { useInbox } from './useInbox';

/** The inbox. */
export function Notifications() {
  const { list, openNotification } = useInbox();
  return (
    <Page>
      <PagedList
        {...list}
        testID="notifications-list"
        contentContainerStyle={column(760)}
        renderItem={({ item }) => <NotificationRow notification={item} onPress={openNotification} />}
        empty={
          <Text mt="$16" color="$grey500" textAlign="center">
            {translate('notifications.no_notifications')}
          </Text>
        }
      />
    </Page>
  );
}
