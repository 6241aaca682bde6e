import { Box, Heading } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { useOnListingPurchase } from '../creditsConsumptionHistoryState';
import { CreditsConsumptionsView } from './CreditsConsumptionsView';
import { useConsumptionHistory } from './useConsumptionHistory';

interface CreditConsumptionDetailsHistoryProps {
  objectId: string;
  /** The page is still loading the listing itself, which goes first. */
  isWaiting?: boolean;
}

/** What one listing has cost, on its detail page. */
export function CreditConsumptionDetailsHistory({
  objectId,
  isWaiting,
}: CreditConsumptionDetailsHistoryProps) {
  return (
    <Section testID="credits-consumption-history" shadow="0" gap="$3">
      <Heading variant="title">{translate('account_screen.credits_consumption.nav_item_title')}</Heading>
      <Box h={123}>{isWaiting ? <Loader /> : <ListingHistory objectId={objectId} />}</Box>
    </Section>
  );
}

function ListingHistory({ objectId }: { objectId: string }) {
  const history = useConsumptionHistory(objectId);
  useOnListingPurchase(() => {
    // A card that has only just appeared is loading anyway.
    if (history.paging.query !== undefined) history.onRefresh();
  });

  return <CreditsConsumptionsView history={history} isDetailsView />;
}
