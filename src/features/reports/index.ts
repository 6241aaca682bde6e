export { EmailReportForm } from './EmailReportForm';
export { ReportSheet } from './ReportSheet';
export { requestReport } from './requestReport';
