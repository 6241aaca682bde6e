import { entriesWith } from '@sellvane/platform/requests/received';
import {
  getBaseUrl,
  NOTIFICATIONS_FETCH,
  NOTIFICATIONS_MARK_AS_READ,
  NOTIFICATIONS_MARK_AS_SEEN,
  NOTIFICATIONS_UNREAD_COUNT,
} from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';

/** A notification is "seen" once the inbox has been open, and "read" once it was tapped. */
export const NOTIFICATIONS_STATUS = { READ: 'read', SEEN: 'seen', UNREAD: 'unread' } as const;

export interface InboxNotification {
  id: string | number;
  status?: string;
  attributes?: { title?: string; description?: string; link?: string };
}

const OF_THIS_APP = 'is_dealer_app=1';

export async function getUnreadNotificationCount() {
  const address = getBaseUrl(`${NOTIFICATIONS_UNREAD_COUNT}?${OF_THIS_APP}`);
  return answerWith(await fetchNext<{ unread_count: number }>(address), 'unread_count').unread_count;
}

export async function fetchNotificationsApi(page: number, limit: number): Promise<InboxNotification[]> {
  const address = getBaseUrl(`${NOTIFICATIONS_FETCH}?page=${page}&limit=${limit}&${OF_THIS_APP}`);
  const { results } = answerWith(await fetchNext<{ results: InboxNotification[] }>(address), 'results');
  return entriesWith(results, 'id');
}

/** Marks all of the dealer's notifications, whichever of them are on the screen. */
export const markAsSeen = () => mark(NOTIFICATIONS_MARK_AS_SEEN);

export const markAsRead = (ids: InboxNotification['id'][]) =>
  mark(NOTIFICATIONS_MARK_AS_READ, JSON.stringify({ notification_ids: ids }));

async function mark(path: string, body?: string) {
  answerWith(await fetchNext(await getBaseUrl(`${path}?${OF_THIS_APP}`), { method: 'PUT', body }));
}
