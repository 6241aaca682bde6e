import { EVENTS } from './events';
import { trackEvent } from './trackEvent';
import type { EventParams } from './trackEventParams';

/** `trackEvent` for one page: each event carries the page's own parameters. */
export const trackerOf =
  (page: EventParams): typeof trackEvent =>
  (event, params, failure) =>
    trackEvent(event, { ...page, ...params }, failure);

/** Counts an event as the Account tab's. */
export const trackAccountEvent = trackerOf({
  pagegroup: EVENTS.PAGE_GROUP_ACCOUNT_SETTINGS,
  pagetype: EVENTS.PAGE_TYPE_MY_ACCOUNT,
});
