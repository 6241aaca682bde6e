import { EVENTS, useAnalytics, type EventParams } from '#/core/analytics';
import { exceptionHandler, type ExceptionContext } from '#/core/reporting';

/** Sends an event of the listings page. A failure is reported under its own context and stops nothing. */
export function useTrackListingsPage() {
  const { sendTrackEvent } = useAnalytics();
  return function track(name: string, failure: ExceptionContext, params: EventParams = {}) {
    sendTrackEvent(name, {
      pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
      ...params,
    }).catch((error: unknown) => exceptionHandler(failure, error));
  };
}
