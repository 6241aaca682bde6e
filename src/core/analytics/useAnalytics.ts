import { setUserId } from '#/core/services/analyticsSdk';
import { sendTrackEvent } from './trackEvent';

const analytics = { sendTrackEvent, setTrackerUserId: setUserId };

/** For callers that must know whether it worked; `trackEvent` is for all others. */
export const useAnalytics = () => analytics;

/** The older name of the same hook. @public */
export const useAnalyticsWrapper = useAnalytics;
