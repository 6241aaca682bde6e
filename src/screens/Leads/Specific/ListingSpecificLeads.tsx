import { isWeb } from '@sellvane/platform/device';
import { BackButton } from '#/components/BackButton';
import { HStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { Screen } from '#/components/Screen';
import { SCREENS, useParams, useRoutes } from '#/core/routes';
import { useListColumn } from '#/core/styles/useListColumn';
import { useFormatMessage } from '#/core/texts';
import { plainSearch } from '#/features/leads/options';
import { useNameInHeader } from '../useNameInHeader';
import { LeadsSpecific } from './LeadsSpecific';

/** Everybody who has asked about one car. */
export function ListingSpecificLeads() {
  const formatMessage = useFormatMessage();
  const { goBack } = useRoutes();
  const column = useListColumn();
  const { listing_id = '', listing_title = '' } = useParams<'ListingSpecificLeads'>() ?? {};
  useNameInHeader(listing_title);
  return (
    <Screen p="$0" bg="$grey50">
      {isWeb ? (
        <HStack style={column} alignItems="center" space="sm" p="$4">
          <BackButton onPress={goBack} />
          <PageTitle>{formatMessage(SCREENS.ListingSpecificLeads)}</PageTitle>
        </HStack>
      ) : null}
      <LeadsSpecific searchState={{ ...plainSearch(formatMessage), listingIds: [listing_id] }} />
    </Screen>
  );
}
