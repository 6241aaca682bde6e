import { CreditsCalculatorIcon } from '#/components/icons/CreditsCalculatorIcon';
import { EVENTS, trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { saveFormData, setIsLoadingCredits } from '../creditsCalculatorState';
import { useOpenCreditsPage } from '../useOpenCreditsPage';
import { PageEntry } from '#/components/PageEntry';

export function CreditsCalculatorTab() {
  const dispatch = useAppDispatch();
  const openPage = useOpenCreditsPage();
  const open = () => {
    dispatch(setIsLoadingCredits(true));
    trackAccountEvent(
      EVENTS.EVENT_NAME_CREDITS_CALCULATOR_OPEN,
      ExceptionContexts.EVENT_NAME_CREDITS_CALCULATOR_OPEN_ERROR,
    );
    dispatch(saveFormData(null));
    openPage('CreditsCalculator');
  };
  return (
    <PageEntry
      testID="credits-calculator-nav"
      title="account_screen.credits_calculator.nav_item_title"
      picture={<CreditsCalculatorIcon />}
      button={{ text: 'calculate', testID: 'select-credit-calculator-btn' }}
      onPress={open}
    />
  );
}
