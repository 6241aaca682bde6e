export { DaysFilter } from './period/DaysFilter';
export { DEFAULT_PERIOD } from './period/periods';
export { FiguresArea } from './Metrics';
export { NoListingsSummary } from './NoListingsSummary';
export { PerformanceOverview } from './PerformanceOverview';
export { Tabs } from './Tabs';
export { useFiguresQuery } from './useFiguresQuery';
