export { EVENTS, type EventName } from './events';
export type { EventParams } from './trackEventParams';
export { trackAccountEvent, trackEvent, useAnalytics } from './trackEvent';
export { usePerformanceCollection } from './usePerformanceCollection';
