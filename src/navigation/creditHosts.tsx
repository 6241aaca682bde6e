import type { ComponentType } from 'react';
import type { PhotographyBookingDetails } from '#/core/utilities';
import { useCreditCalculatorShowResultsModalSelector } from '#/features/credits/creditsCalculatorState';
import { useShowCreditSummary } from '#/features/credits/creditSummaryState';
import { useSpinPhotographySelectedBookingDetailsSelector } from '#/features/photography/spinPhotographyState';
import * as families from './families';

// Sheets that exist only while the store asks for them. Their code is loaded when they first open.

const Summary = families.credits('SummaryBottomSheet', null);
const Results = families.credits('CreditsCalculationResultsContent', null);
const Confirmation = families.photography('SpinPhotographyBookModalContent', null) as ComponentType<{
  details: PhotographyBookingDetails;
}>;

export const CreditSummaryHost = () => (useShowCreditSummary() ? <Summary /> : null);

export const CreditsCalculationResults = () =>
  useCreditCalculatorShowResultsModalSelector() ? <Results /> : null;

export function SpinPhotographyBookModal() {
  const details = useSpinPhotographySelectedBookingDetailsSelector();
  return details ? <Confirmation details={details} /> : null;
}
