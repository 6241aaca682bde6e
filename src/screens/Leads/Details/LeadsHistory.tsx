import { type ReactNode, useState } from 'react';
import { Heading, HStack, ScrollView, Spinner, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { TextLink } from '#/components/TextLink';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { translate } from '#/core/texts';
import type { Lead } from '#/features/leads/lead';
import { fetchLeadHistory } from '#/features/leads/leadsApi';
import { ContactActions } from './ContactActions';
import { HistoryEntry } from './HistoryEntry';

/** A history of more than `LONG` entries begins with `FIRST` of them. */
const LONG = 5;
const FIRST = 4;

interface LeadsHistoryProps {
  lead: Lead;
  /** Scrolls along above it: large texts leave no room for both. */
  above: ReactNode;
}

/** Every contact that the buyer has made, and below them the ways to answer. */
export function LeadsHistory({ lead, above }: LeadsHistoryProps) {
  const history = useApiQuery({
    queryKey: ['lead-history', lead.user_unique_id],
    queryFn: ({ signal }) => fetchLeadHistory(lead.user_unique_id, signal),
    ...ONE_VISIT,
  });
  const [showsAll, setShowsAll] = useState(false);

  const entries = history.data ?? [];
  const isCut = entries.length > LONG && !showsAll;
  // Chats are answered on the marketplace itself.
  const shown = (isCut ? entries.slice(0, FIRST) : entries).filter(
    ({ _source }) => _source.lead_type !== 'chat',
  );

  const showAll = () => {
    trackEvent('EVENT_NAME_LEADS_HISTORY_SHOW_ALL', {
      pagetype: EVENTS.PAGE_TYPE_LEADS_DETAIL,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
    });
    setShowsAll(true);
  };

  return (
    <VStack flex={1}>
      <ScrollView flexGrow={0} flexShrink={1} mb="$2" showsVerticalScrollIndicator={false}>
        {above}
        <VStack bg="$white">
          <HStack alignItems="center" justifyContent="space-between" minH="$12" px="$4">
            <Heading variant="large">{translate('leads_history')}</Heading>
            {isCut ? <TextLink onPress={showAll}>{translate('show_all')}</TextLink> : null}
          </HStack>
          {shown.map(({ _id, _source }, index) => (
            <HistoryEntry key={_id} contact={_source} isLast={index === shown.length - 1} />
          ))}
          {history.isLoading ? <Spinner my="$6" /> : null}
          {history.isLoadingError ? <LoadFailure /> : null}
        </VStack>
      </ScrollView>
      <ContactActions lead={lead} history={entries} />
    </VStack>
  );
}
