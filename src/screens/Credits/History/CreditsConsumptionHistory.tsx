/*
 * Loads the history once and feeds two things from it: the list, and the export button that needs
 * to know whether there are rows. The button sits in the navigation header on a page, and in a
 * title row of its own in a modal.
 */
import { Box, Heading, HStack } from '#/components/kit';
import { useHeader } from '#/core/routes';
import { translate } from '#/core/texts';
import { CreditsConsumptionsView } from '#/features/credits/history/CreditsConsumptionsView';
import { useConsumptionHistory } from '#/features/credits/history/useConsumptionHistory';
import { CreditsConsumptionExportCTA } from './CreditsConsumptionExportCTA';

/** Where the account's credits went. */
export function CreditsConsumptionHistory({ isModalView }: { isModalView?: boolean }) {
  const history = useConsumptionHistory(null);
  const hasRows = history.rows.length > 0;

  const exportButton = <CreditsConsumptionExportCTA hasRows={hasRows} />;
  // Called in both layouts, since a hook may not be skipped; undefined keeps the button from
  // showing twice in a modal.
  useHeader({ right: isModalView ? undefined : exportButton });

  return (
    <Box testID="credits-consumption-history" flex={1} bg="$white">
      {isModalView ? (
        <HStack px="$4" pb="$2" alignItems="center" borderBottomWidth="$1" borderColor="$grey100">
          <Heading as="h1" flex={1} variant="title">
            {translate('account_screen.credits_consumption.nav_item_title')}
          </Heading>
          {exportButton}
        </HStack>
      ) : null}
      <CreditsConsumptionsView history={history} />
    </Box>
  );
}
