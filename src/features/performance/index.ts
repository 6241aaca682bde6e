export { DaysFilter } from './period/DaysFilter';
export { getDefaultPeriodDates } from './period/getDefaultPeriodDates';
export { FiguresArea } from './FiguresArea';
export { NoListingsSummary } from './NoListingsSummary';
export { PerformanceOverview } from './PerformanceOverview';
export { Tabs } from './Tabs';
export { useFiguresQuery } from './useFiguresQuery';
