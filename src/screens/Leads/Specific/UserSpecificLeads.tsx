import { Screen } from '#/components/Screen';
import { useParams } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import { plainSearch } from '#/features/leads/options';
import { useNameInHeader } from '../useNameInHeader';
import { LeadsSpecific } from './ListingSpecificLeads';

/** Everything that one buyer has asked about. */
export function UserSpecificLeads() {
  const formatMessage = useFormatMessage();
  const { user_id, user_fullname } = useParams<'UserSpecificLeads'>();
  useNameInHeader(user_fullname);
  return (
    <Screen p="$0" bg="$grey50">
      <LeadsSpecific searchState={{ ...plainSearch(formatMessage), userIds: [user_id] }} />
    </Screen>
  );
}
