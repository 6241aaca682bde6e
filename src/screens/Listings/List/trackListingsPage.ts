import { EVENTS, trackEvent, type EventName, type EventParams } from '#/core/analytics';
import type { ExceptionContext } from '#/core/reporting';

export const trackListingsPage = (event: EventName, params?: EventParams, failure?: ExceptionContext) =>
  trackEvent(
    event,
    {
      pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
      ...params,
    },
    failure,
  );
