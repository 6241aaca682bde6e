// Past the client's index, to avoid a cycle: that imports the texts, whose language switch sends an event.
import { getUserDetails } from '#/core/client/claims';
import { reportAs, type ExceptionContext } from '#/core/reporting';
import { logEvent } from '#/core/services/analyticsSdk';
import { NO_TRACKING_EMAILS } from '#/core/settings';
import { getSavedDealerInfo } from '#/core/storage';
import { checkBannedAMs } from './checkBannedAMs';
import type { EventName } from './events';
import { trackEventParams, type EventParams } from './trackEventParams';

/** Counts what the user did and holds nobody up: a lost event is only reported, as `failure`. */
export function trackEvent(name: EventName, failure: ExceptionContext | EventName, params?: EventParams) {
  sendTrackEvent(name, params).catch(reportAs(failure));
}

export async function sendTrackEvent(name: string, params: EventParams = {}) {
  if (checkBannedAMs(await getUserDetails(), NO_TRACKING_EMAILS)) return;
  await logEvent(name, trackEventParams(await getSavedDealerInfo(), params));
}
