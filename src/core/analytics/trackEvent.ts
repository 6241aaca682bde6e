// Past the client's index, to avoid a cycle: that imports the texts, whose language switch sends an event.
import { getUserDetails, type AccessTokenClaims } from '#/core/client/claims';
import { reportAs, type ExceptionContext } from '#/core/reporting';
import { logEvent, setUserId } from '#/core/services/analyticsSdk';
import { NO_TRACKING_EMAILS } from '#/core/settings';
import { getSavedDealerInfo } from '#/core/storage';
import { type EventName, EVENTS } from './events';
import { trackEventParams, type EventParams } from './trackEventParams';

/** Counts what the user did and holds nobody up: a lost event is only reported, as `failure`. */
export function trackEvent(name: EventName, failure: ExceptionContext | EventName, params?: EventParams) {
  sendTrackEvent(name, params).catch(reportAs(failure));
}

export async function sendTrackEvent(name: string, params: EventParams = {}) {
  if (checkBannedAMs(await getUserDetails(), NO_TRACKING_EMAILS)) return;
  await logEvent(name, trackEventParams(await getSavedDealerInfo(), params));
}

/** The marketplace's own staff is not counted, unless it works as an agent. */
export function checkBannedAMs(claims: AccessTokenClaims | undefined, staffDomains: readonly string[]) {
  const domain = claims?.user_data?.email?.split('@')[1];
  return !claims?.flags?.is_motors_agent && domain !== undefined && staffDomains.includes(domain);
}

/** Counts an event as the Account tab's. */
export const trackAccountEvent: typeof trackEvent = (name, failure, params) =>
  trackEvent(name, failure, {
    pagegroup: EVENTS.PAGE_GROUP_ACCOUNT_SETTINGS,
    pagetype: EVENTS.PAGE_TYPE_MY_ACCOUNT,
    ...params,
  });

const analytics = { sendTrackEvent, setTrackerUserId: setUserId };

/** For callers that must know whether it worked; `trackEvent` is for all others. */
export const useAnalytics = () => analytics;

/** The older name of the same hook. @public */
export const useAnalyticsWrapper = useAnalytics;
