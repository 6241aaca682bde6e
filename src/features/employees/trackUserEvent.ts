import { type EventName, EVENTS, trackEvent } from '#/core/analytics';

/** Counts a step of managing the staff, with the name of the permission group that it is about, if any. */
export const trackUserEvent = (event: EventName, group?: string) =>
  trackEvent(event, {
    pagetype: EVENTS.PAGE_TYPE_USER_MANAGEMENT,
    ...(group !== undefined && { name: EVENTS.EVENT_ATTRIBUTE_USER_PERMISSION, value: group }),
  });
