export { CreditsCalculationResultsContent } from './Calculator/CreditsCalculationResultsContent';
export { CreditsCalculator } from './Calculator/CreditsCalculator';
export { CreditsConsumptionHistory } from './History/CreditsConsumptionHistory';
export { CreditsCurrencyView } from './LearnMore/CreditsCurrencyView';
export { SummaryBottomSheet } from './Summary/SummaryBottomSheet';
