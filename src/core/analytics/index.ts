export { EVENTS, type EventName } from './events';
export type { EventParams } from './trackEventParams';
export { sendTrackEvent, setTrackerUserId, trackAccountEvent, trackEvent } from './trackEvent';
/** @public */
export { useAnalytics } from './trackEvent';
export { usePerformanceCollection } from './usePerformanceCollection';
