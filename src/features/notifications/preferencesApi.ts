/*
 * Reads the notification groups and saves which of them are on. Both requests pass through one
 * `changesFirst` object. What is read is rebuilt by `groupsOf`, so that the rest of the app gets
 * groups with every text and switch filled in.
 */
import { changesFirst } from '@sellvane/platform/requests/changesFirst';
import { entriesWith, type Received } from '@sellvane/platform/requests/received';
import { GET_NOTIFICATION_PREFERENCE_URL, UPDATE_NOTIFICATION_PREFERENCE_URL } from '#/core/addresses';
import { answerWith, read, send } from '#/core/client';
import type { NotificationGroup } from './preferences';

export interface NotificationUpdate {
  enabledNotification: NotificationGroup['id'][];
  disabledNotification: NotificationGroup['id'][];
}

/**
 * Reading and saving must share this one object: it can only order requests that pass through it.
 */
const preferences = changesFirst();

export const getNotificationDataApi = (signal: AbortSignal) =>
  preferences.read(async () => {
    const answer = await read<{ data: NotificationGroup[] }>(GET_NOTIFICATION_PREFERENCE_URL, signal);
    return groupsOf(answerWith(answer, 'data').data);
  });

/**
 * Calls itself for the children; a group without any gets an empty list. A missing switch counts
 * as off. Arabic texts fall back to the English ones: `title_en` "Leads" without `title_ar` gives
 * "Leads" for both. An empty Arabic text is kept, as `??` replaces only null and undefined.
 */
const groupsOf = (sent: Received<NotificationGroup[]> | undefined): NotificationGroup[] =>
  entriesWith(sent, 'id', 'slug').map(group => ({
    id: group.id,
    slug: group.slug,
    allowed: group.allowed ?? false,
    title_en: group.title_en ?? '',
    title_ar: group.title_ar ?? group.title_en ?? '',
    description_en: group.description_en ?? '',
    description_ar: group.description_ar ?? group.description_en ?? '',
    children: groupsOf(group.children),
  }));

export const updateNotificationDataApi = ({
  enabledNotification,
  disabledNotification,
}: NotificationUpdate) =>
  preferences.change(async () => {
    const answer = await send<{ success: boolean }>(UPDATE_NOTIFICATION_PREFERENCE_URL, {
      notification_groups_to_disable: disabledNotification,
      notification_groups_to_enable: enabledNotification,
      section: 'motors',
      notification_type: 'push',
      // The service is read under the channel "dealerapp", but written under this one.
      channel: 'ziredoded',
    });
    answerWith(answer, 'success');
  });
