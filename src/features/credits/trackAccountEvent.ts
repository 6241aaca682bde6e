import { EVENTS, trackEvent } from '#/core/analytics';

/** Credits and photography count their events as the Account tab's. */
export const trackAccountEvent: typeof trackEvent = (name, failure, params) =>
  trackEvent(name, failure, {
    pagegroup: EVENTS.PAGE_GROUP_ACCOUNT_SETTINGS,
    pagetype: EVENTS.PAGE_TYPE_MY_ACCOUNT,
    ...params,
  });
