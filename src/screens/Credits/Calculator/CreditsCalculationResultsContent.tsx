import { SheetOrModal } from '#/components/SheetOrModal';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { hideResultsModal } from '#/features/credits/creditsCalculatorState';
import { ResultContent } from './ResultContent';

export function CreditsCalculationResultsContent() {
  const dispatch = useAppDispatch();
  const closePopup = () => dispatch(hideResultsModal());
  return (
    <SheetOrModal
      open
      onClose={closePopup}
      title={translate('account_screen.credits_calculator.credits_required')}
    >
      <ResultContent closePopup={closePopup} />
    </SheetOrModal>
  );
}
