export { EVENTS, type EventName } from './events';
export type { EventParams } from './trackEventParams';
export { trackAccountEvent, trackerOf } from './trackerOf';
export { sendTrackEvent, setTrackerUserId, trackEvent } from './trackEvent';
/** @public */
export { useAnalytics } from './trackEvent';
export { usePerformanceCollection } from './usePerformanceCollection';
