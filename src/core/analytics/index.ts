export { EVENTS, type EventName } from './events';
export type { EventParams, TrackEventParams } from './trackEventParams';
export { trackEvent } from './trackEvent';
export { useAnalytics, useAnalyticsWrapper } from './useAnalytics';
export { usePerformanceCollection } from './usePerformanceCollection';
