import { CreditConsumptionHistoryIcon } from '#/components/icons/CreditConsumptionHistoryIcon';
import { PageEntry } from '#/components/PageEntry';
import { trackAccountEvent } from '#/core/analytics';
import { useOpenCreditsPage } from '../useOpenCreditsPage';

export function CreditsConsumptionTab() {
  const openPage = useOpenCreditsPage();
  const open = () => {
    trackAccountEvent('EVENT_NAME_CREDITS_CONSUMPTION');
    openPage('CreditsConsumption');
  };
  return (
    <PageEntry
      testID="credits-consumption-nav"
      title="account_screen.credits_consumption.nav_item_title"
      picture={<CreditConsumptionHistoryIcon />}
      button={{ text: 'view', testID: 'select-credit-consumption-history-btn' }}
      onPress={open}
    />
  );
}
