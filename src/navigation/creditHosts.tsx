import { useShowCreditSummary } from '#/features/credits/creditSummaryState';
import * as families from './families';

// Sheets that the store asks for. Their code is loaded when they first open.

const SummaryBottomSheet = families.credits('SummaryBottomSheet', null);

export const CreditSummaryHost = () => (useShowCreditSummary() ? <SummaryBottomSheet /> : null);
