export { EVENTS, type EventName } from './events';
export type { EventParams } from './trackEventParams';
export { trackAccountEvent } from './trackAccountEvent';
export { trackEvent } from './trackEvent';
export { useAnalytics } from './useAnalytics';
export { usePerformanceCollection } from './usePerformanceCollection';
