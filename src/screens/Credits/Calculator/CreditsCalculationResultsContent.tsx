import { SheetOrModal } from '#/components/SheetOrModal';
import { useAppDispatch } from '#/core/state/hooks';
import { useFormatMessage } from '#/core/texts';
import { hideResultsModal } from '#/features/credits/creditsCalculatorState';
import { ResultContent } from './ResultContent';

export function CreditsCalculationResultsContent() {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const closePopup = () => dispatch(hideResultsModal());
  return (
    <SheetOrModal
      open
      onClose={closePopup}
      title={formatMessage('account_screen.credits_calculator.credits_required')}
    >
      <ResultContent closePopup={closePopup} />
    </SheetOrModal>
  );
}
