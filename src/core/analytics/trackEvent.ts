// Past the client's index, to avoid a cycle: that imports the texts, whose language switch sends an event.
import { type AccessTokenClaims, getUserDetails } from '#/core/client/claims';
import { type ExceptionContext, ExceptionContexts, reportAs } from '#/core/reporting';
import { logEvent, setUserId as setTrackerUserId } from '#/core/services/analyticsSdk';
import { NO_TRACKING_EMAILS } from '#/core/settings';
import { getSavedDealerInfo } from '#/core/storage';
import { type EventName, EVENTS } from './events';
import { type EventParams, trackEventParams } from './trackEventParams';

/** The names under which the reports know lost events, as far as these have one. */
const losses: Partial<Record<string, ExceptionContext>> = ExceptionContexts;

/**
 * Counts what the user did and holds nobody up: a lost event is only reported. `failure` names the few whose loss is
 * reported under another name than the event's own.
 */
export function trackEvent(event: EventName, params?: EventParams, failure?: ExceptionContext) {
  const name = EVENTS[event];
  sendTrackEvent(name, params).catch(reportAs(failure ?? losses[`${event}_ERROR`] ?? name));
}

/** For callers that must know whether it worked; `trackEvent` is for all others. */
export async function sendTrackEvent(name: string, params: EventParams = {}) {
  if (checkBannedAMs(await getUserDetails(), NO_TRACKING_EMAILS)) return;
  await logEvent(name, trackEventParams(getSavedDealerInfo(), params));
}

/** The marketplace's own staff is not counted, unless it works as an agent. */
export function checkBannedAMs(claims: AccessTokenClaims | undefined, staffDomains: readonly string[]) {
  const domain = claims?.user_data?.email?.split('@')[1];
  return !claims?.flags?.is_motors_agent && domain !== undefined && staffDomains.includes(domain);
}

export { setTrackerUserId };

const analytics = { sendTrackEvent, setTrackerUserId };

/** @public */
export const useAnalytics = () => analytics;

/** The older name of the same hook. @public */
export const useAnalyticsWrapper = useAnalytics;
