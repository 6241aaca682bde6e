export { EVENTS, type EventName } from './events';
export type { EventParams, TrackEventParams } from './trackEventParams';
export { trackAccountEvent } from './trackAccountEvent';
export { trackEvent } from './trackEvent';
export { useAnalytics, useAnalyticsWrapper } from './useAnalytics';
export { usePerformanceCollection } from './usePerformanceCollection';
