import { lateSheet } from '#/components/LateSheet';
import {
  hideResultsModal,
  useCreditCalculatorShowResultsModalSelector,
} from '#/features/credits/creditsCalculatorState';
import { setShowCreditSummary, useShowCreditSummary } from '#/features/credits/creditSummaryState';
import {
  resetSpinPhotographyBooking,
  useSpinPhotographySelectedBookingDetailsSelector,
} from '#/features/photography/spinPhotographyState';
import { loadCredits, loadPhotography } from './families';

// Sheets that exist only while the store asks for them. Their code is loaded when they first open.

const Summary = lateSheet(loadCredits, 'SummaryBottomSheet', () => setShowCreditSummary(false));
const Results = lateSheet(loadCredits, 'CreditsCalculationResultsContent', hideResultsModal);
const Confirmation = lateSheet(
  loadPhotography,
  'SpinPhotographyBookModalContent',
  resetSpinPhotographyBooking,
);

export const CreditSummaryHost = () => (useShowCreditSummary() ? <Summary /> : null);

export const CreditsCalculationResults = () =>
  useCreditCalculatorShowResultsModalSelector() ? <Results /> : null;

export function SpinPhotographyBookModal() {
  const details = useSpinPhotographySelectedBookingDetailsSelector();
  return details ? <Confirmation details={details} /> : null;
}
