import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { Box, Heading, HStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { CreditsConsumptionsView } from '#/features/credits/history/CreditsConsumptionsView';
import { useConsumptionHistory } from '#/features/credits/history/useConsumptionHistory';
import { CreditsConsumptionExportCTA } from './CreditsConsumptionExportCTA';

/** Where the account's credits went. */
export function CreditsConsumptionHistory({ isModalView }: { isModalView?: boolean }) {
  const history = useConsumptionHistory(null);
  const hasRows = history.rows.length > 0;

  // The detail modal has no header, and stands in no screen.
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    if (!isModalView)
      navigation?.setOptions({ headerRight: () => <CreditsConsumptionExportCTA hasRows={hasRows} /> });
  }, [navigation, isModalView, hasRows]);

  return (
    <Box testID="credits-consumption-history" flex={1} bg="$white">
      {isModalView ? (
        <HStack px="$4" pb="$2" alignItems="center" borderBottomWidth="$1" borderColor="$grey100">
          <Heading as="h1" flex={1} variant="title">
            {translate('account_screen.credits_consumption.nav_item_title')}
          </Heading>
          <CreditsConsumptionExportCTA hasRows={hasRows} />
        </HStack>
      ) : null}
      <CreditsConsumptionsView history={history} />
    </Box>
  );
}
