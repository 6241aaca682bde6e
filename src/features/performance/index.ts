export { DaysFilter } from './period/DaysFilter';
export { getDefaultPeriodDates } from './period/getDefaultPeriodDates';
export { FiguresArea } from './FiguresArea';
export { type GraphStyle } from './chart/Graph';
export { NoListingsSummary } from './NoListingsSummary';
export { PerformanceOverview } from './PerformanceOverview';
export { Tabs, type MetricTab } from './Tabs';
export { useFiguresQuery } from './useFiguresQuery';
