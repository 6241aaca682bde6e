import { EVENTS } from './events';
import { trackEvent } from './trackEvent';

/** Counts an event as the Account tab's. */
export const trackAccountEvent: typeof trackEvent = (name, failure, params) =>
  trackEvent(name, failure, {
    pagegroup: EVENTS.PAGE_GROUP_ACCOUNT_SETTINGS,
    pagetype: EVENTS.PAGE_TYPE_MY_ACCOUNT,
    ...params,
  });
