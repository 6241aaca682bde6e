/*
 * Holds the requests behind the bell and the inbox: the unread count, one page of notifications,
 * and the two ways to mark them. Each address gets the same app filter, and each reply goes
 * through `answerWith` before it is used.
 */
import { entriesWith } from '@sellvane/platform/requests/received';
import {
  NOTIFICATIONS_FETCH,
  NOTIFICATIONS_MARK_AS_READ,
  NOTIFICATIONS_MARK_AS_SEEN,
  NOTIFICATIONS_UNREAD_COUNT,
} from '#/core/addresses';
import { answerWith, read, send } from '#/core/client';

/** A notification is "seen" once the inbox has been open, and "read" once it was tapped. */
export const NOTIFICATIONS_STATUS = { READ: 'read', SEEN: 'seen', UNREAD: 'unread' } as const;

export interface InboxNotification {
  id: string | number;
  /**
   * Optional, so compare it with the values above and allow for none.
   */
  status?: string;
  attributes?: { title?: string; description?: string; link?: string };
}

/**
 * Carries no `?` or `&` of its own; each caller puts the right one before it.
 */
const OF_THIS_APP = 'is_dealer_app=1';

export async function getUnreadNotificationCount(signal: AbortSignal) {
  const path = `${NOTIFICATIONS_UNREAD_COUNT}?${OF_THIS_APP}`;
  return answerWith(await read<{ unread_count: number }>(path, signal), 'unread_count').unread_count;
}

/**
 * Page 2 with a limit of 20 asks for `?page=2&limit=20&is_dealer_app=1`.
 */
export async function fetchNotificationsApi(
  page: number,
  limit: number,
  signal: AbortSignal,
): Promise<InboxNotification[]> {
  const path = `${NOTIFICATIONS_FETCH}?page=${page}&limit=${limit}&${OF_THIS_APP}`;
  const { results } = answerWith(await read<{ results: InboxNotification[] }>(path, signal), 'results');
  return entriesWith(results, 'id');
}

/** Marks all of the dealer's notifications, whichever of them are on the screen. */
export const markAsSeen = () => mark(NOTIFICATIONS_MARK_AS_SEEN);

export const markAsRead = (ids: InboxNotification['id'][]) =>
  mark(NOTIFICATIONS_MARK_AS_READ, { notification_ids: ids });

/**
 * Shared by both ways of marking; without ids no body is sent. Callers learn of success only by
 * the promise resolving, as it carries no value.
 */
async function mark(path: string, body?: object) {
  answerWith(await send(`${path}?${OF_THIS_APP}`, body, 'PUT'));
}
