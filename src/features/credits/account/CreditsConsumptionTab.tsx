import { CreditConsumptionHistoryIcon } from '#/components/icons/CreditConsumptionHistoryIcon';
import { EVENTS, trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useOpenCreditsPage } from '../useOpenCreditsPage';
import { PageEntry } from '#/components/PageEntry';

export function CreditsConsumptionTab() {
  const openPage = useOpenCreditsPage();
  const open = () => {
    trackAccountEvent(
      EVENTS.EVENT_NAME_CREDITS_CONSUMPTION,
      ExceptionContexts.EVENT_NAME_CREDITS_CONSUMPTION_ERROR,
    );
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
