export { SummaryBottomSheet } from './Summary/SummaryBottomSheet';
