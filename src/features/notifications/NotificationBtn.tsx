/*
 * Draws a bell whose badge takes its number from the cached count query and holds no state of its
 * own. The two refresh hooks get the same `reset`, which has the count fetched again while the
 * former one stays on show. A press sets the cached count to 0 first and then opens the inbox.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { Icon } from '#/components/Icon';
import { Center, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useOnScreenRefresh } from '#/components/ScreenContextProvider';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import {
  useGetNotificationCountDataQuery,
  useInvalidatedNotificationCountDataQuery,
} from './notificationCountQuery';

/**
 * The highest number written out: 99 shows as 99, and 100 shows as "99+".
 */
const MOST_SHOWN = 99;

/** The bell with the number of unread notifications; the way to the inbox. */
export function NotificationBtn() {
  const routes = useRoutes();
  // Without an answer, as before the first one arrives, the count is 0 and no badge is drawn.
  const { data: count = 0 } = useGetNotificationCountDataQuery();
  const { reset, clear } = useInvalidatedNotificationCountDataQuery();

  useOnScreenRefresh(reset);
  useNewStart(reset);

  const openInbox = () => {
    // Takes the badge away at once, without waiting for the back end to learn that the inbox was
    // opened.
    clear();
    trackEvent('EVENT_NAME_NOTIFICATION_BELL_CLICK', {
      pagetype: EVENTS.PAGE_TYPE_HOME,
      pagegroup: EVENTS.PAGE_GROUP_NOTIFICATIONS,
    });
    routes.open('Notifications');
  };

  const title = translate('notifications.title');
  // Besides the text this moves the badge 8 units further right, as "99+" is wider than two
  // digits.
  const isMany = count > MOST_SHOWN;
  return (
    <PressableWithEffect
      testID="notification-btn"
      accessibilityLabel={
        count > 0 ? `${title}, ${translate('notifications.unread_of_all', { count })}` : title
      }
      w={44}
      h={44}
      alignItems="center"
      justifyContent="center"
      borderRadius="$full"
      onPress={openInbox}
    >
      <Icon name="notifications-none" size="xl" color="$grey800" />
      {count > 0 ? (
        <Center
          testID="notification-count"
          position="absolute"
          top={4}
          right={isMany ? -4 : 4}
          minWidth={18}
          h={18}
          px={4}
          borderRadius="$full"
          bg="$primary500"
        >
          <Text fontFamily="$heading" fontSize={10} lineHeight={18} color="$white" allowFontScaling={false}>
            {isMany ? inOnePiece(`${MOST_SHOWN}+`) : count}
          </Text>
        </Center>
      ) : null}
    </PressableWithEffect>
  );
}
