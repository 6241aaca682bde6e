// Not from its index, which needs the texts: these send events of their own.
import { getUserDetails } from '#/core/client/claims';
import { logEvent, setUserId } from '#/core/services/analyticsSdk';
import { NO_TRACKING_EMAILS } from '#/core/settings';
import { getSavedDealerInfo } from '#/core/storage';
import { trackEventParams, type EventParams } from './trackEventParams';
import { checkBannedAMs } from './checkBannedAMs';

const analytics = {
  /** Fails when the event could not be handed over: callers report that under the event's own context. */
  async sendTrackEvent(name: string, params: EventParams = {}) {
    if (checkBannedAMs(await getUserDetails(), NO_TRACKING_EMAILS)) return;
    await logEvent(name, trackEventParams(await getSavedDealerInfo(), params));
  },
  async setTrackerUserId(id: string) {
    await setUserId(id);
  },
};

export const useAnalytics = () => analytics;

/** The older name of the same hook. */
export const useAnalyticsWrapper = useAnalytics;
