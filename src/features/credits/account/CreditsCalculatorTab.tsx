import { CreditsCalculatorIcon } from '#/components/icons/CreditsCalculatorIcon';
import { PageEntry } from '#/components/PageEntry';
import { trackAccountEvent } from '#/core/analytics';
import { useAppDispatch } from '#/core/state/hooks';
import { saveFormData, setIsLoadingCredits } from '../creditsCalculatorState';
import { useOpenCreditsPage } from '../useOpenCreditsPage';

export function CreditsCalculatorTab() {
  const dispatch = useAppDispatch();
  const openPage = useOpenCreditsPage();
  const open = () => {
    dispatch(setIsLoadingCredits(true));
    trackAccountEvent('EVENT_NAME_CREDITS_CALCULATOR_OPEN');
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
