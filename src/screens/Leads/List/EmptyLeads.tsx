import { useFormatMessage } from '#/core/texts';
import { EmptyListings } from '#/features/listings/EmptyListings';

export function EmptyLeads() {
  const formatMessage = useFormatMessage();
  return (
    <EmptyListings
      mt="$20"
      heading={formatMessage('no_leads_found')}
      message={formatMessage('no_leads_found_desc')}
    />
  );
}
