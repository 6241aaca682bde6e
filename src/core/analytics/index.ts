export { EVENTS, type EventName } from './events';
export type { EventParams } from './trackEventParams';
export { useAnalytics, useAnalyticsWrapper } from './useAnalytics';
export { usePerformanceCollection } from './usePerformanceCollection';
