/*
 * Serves the dealer's notification inbox and the person's choice of which groups to receive. The
 * inbox belongs to the dealer, the choice to the person. Entries are changed in place, so a later
 * count or page shows what was marked before.
 */
import { refuse } from '../http/answer';
import { type CallRequest, languageOf } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { makeInbox, OFF_AT_FIRST, PREFERENCE_GROUPS, type PreferenceGroup } from '../world/notifications';
import { dealerOf, personOf } from './signedIn';

const INBOX = '/svc/notification-scheduler/api/v1/notifications/';
const PREFERENCES = '/svc/notification-scheduler/api/v1/notification/preferences/';

function inboxOf(request: CallRequest, world: World) {
  const dealer = dealerOf(request, world);
  // Made at the first request and then kept on the dealer; a new inbox each time would forget what
  // was seen or read.
  return (dealer.inbox ??= makeInbox(dealer));
}

/**
 * Calls itself for the children, so groups may be nested to any depth. A group is allowed unless
 * its own id is listed as off; its parent's state plays no part.
 */
const sentGroup = ({ id, slug, en, ar, children }: PreferenceGroup, off: unknown[]): object => ({
  id,
  slug,
  allowed: !off.includes(id),
  title_en: en[0],
  title_ar: ar[0],
  description_en: en[1],
  description_ar: ar[1],
  children: children?.map(child => sentGroup(child, off)),
});

export const notificationCalls = [
  route('GET', `${INBOX}count/`, (request, world) => ({
    unread_count: inboxOf(request, world).filter(({ status }) => status === 'unread').length,
  })),

  route('GET', INBOX, (request, world) => {
    const limit = Number(request.query.get('limit') ?? 10);
    // Pages count from 1: page 3 with limit 10 starts at entry 20.
    const first = (Number(request.query.get('page') ?? 1) - 1) * limit;
    const language = languageOf(request);
    const results = inboxOf(request, world)
      .slice(first, first + limit)
      .map(({ id, status, link, [language]: [title, description] }) => ({
        id,
        status,
        attributes: { title, description, link },
      }));
    return { results };
  }),

  route('PUT', `${INBOX}mark-as-seen/`, (request, world) => {
    // Only unread entries change. Without the check, those already read would fall back to seen.
    for (const entry of inboxOf(request, world)) if (entry.status === 'unread') entry.status = 'seen';
    return { success: true };
  }),

  route('PUT', `${INBOX}mark-as-read/`, (request, world) => {
    const ids = request.fields.notification_ids;
    if (!Array.isArray(ids)) return refuse(400, { errors: 'notification_ids: This field is required.' });
    // Ids that are not in this inbox are passed over without an error.
    for (const entry of inboxOf(request, world)) if (ids.includes(entry.id)) entry.status = 'read';
    return { success: true };
  }),

  route('GET', PREFERENCES, (request, world) => {
    // The defaults apply until a choice is saved. A saved empty list is kept, and means that
    // everything is on.
    const off = personOf(request, world).mutedGroups ?? OFF_AT_FIRST;
    return { data: PREFERENCE_GROUPS.map(group => sentGroup(group, off)) };
  }),

  route('POST', PREFERENCES, (request, world) => {
    const person = personOf(request, world);
    const { notification_groups_to_disable: off, notification_groups_to_enable: on } = request.fields;
    if (!Array.isArray(off) || !Array.isArray(on)) return refuse(400, { errors: 'Both lists are required.' });
    // With [3, 5] muted, 7 to disable and 5 to enable, the result is [3, 7]. An id in both lists
    // ends up enabled, since the filter runs last. The first save also writes the defaults, as
    // changed, into the person.
    person.mutedGroups = [...(person.mutedGroups ?? OFF_AT_FIRST), ...off].filter(id => !on.includes(id));
    return { success: true };
  }),
];
