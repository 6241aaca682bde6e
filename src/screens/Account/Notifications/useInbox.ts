import { usePagedList } from '@sellvane/platform/lists/usePagedList';
import { EVENTS, trackEvent } from '#/core/analytics';
import { openOutside } from '#/core/links';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { isDALink, usePushNotificationHandler } from '#/features/links';
import {
  fetchNotificationsApi,
  type InboxNotification,
  markAsRead,
  markAsSeen,
  NOTIFICATIONS_STATUS,
} from '#/features/notifications/inboxApi';

const PAGE_SIZE = 10;
const { READ, SEEN, UNREAD } = NOTIFICATIONS_STATUS;

/** The notifications, page by page, and what a tap on one does. */
export function useInbox() {
  const { handleError } = useApiErrorHandler({ isQuiet: true });
  const { navigateToScreenFromDeeplink } = usePushNotificationHandler();

  const fetchPage = async (_: null, page = 1, signal: AbortSignal) => {
    const rows = await fetchNotificationsApi(page, PAGE_SIZE, signal);
    // Nobody waits for it: the page is shown even when marking it fails.
    if (rows.length > 0) markAsSeen().catch(handleError);
    return { rows, next: rows.length >= PAGE_SIZE ? page + 1 : undefined };
  };
  const { changeRows, ...list } = usePagedList<InboxNotification, null, number>(
    { fetchPage, keyOf: ({ id }) => id },
    null,
  );

  const openNotification = ({ id, status, attributes }: InboxNotification) => {
    const isNew = status === SEEN;
    if (isNew) {
      markAsRead([id]).catch(reportAs(ExceptionContexts.MARK_NOTIFICATION_READ_EXCEPTION));
      changeRows(rows => rows.map(row => (row.id === id ? { ...row, status: READ } : row)));
    }
    trackEvent('EVENT_NAME_NOTIFICATION_CLICK', {
      pagetype: EVENTS.PAGE_TYPE_HOME,
      pagegroup: EVENTS.PAGE_GROUP_NOTIFICATIONS,
      status: isNew ? UNREAD : READ,
    });

    const link = attributes?.link ?? '';
    if (isDALink(link)) void navigateToScreenFromDeeplink(link);
    else void openOutside(link, ExceptionContexts.NOTIFICATION_LINK_EXCEPTION);
  };

  return { list, openNotification };
}
