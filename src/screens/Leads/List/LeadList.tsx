import type { PagedListProps } from '@sellvane/platform/lists/PagedListView';
import { tokens } from '#/components/kit';
import { PagedList } from '#/components/PagedList';
import { cardPadding, useListColumn } from '#/core/styles/useListColumn';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import type { LeadHit } from '#/features/leads/lead';
import { leadPages } from '#/features/leads/leadsApi';
import { useReadLeads } from '#/features/leads/useReadLeads';
import { EmptyListings } from '#/features/listings/EmptyListings';
import { useIsRentalAgentType } from '#/features/session';
import { LeadRow } from './LeadRow';
import { useOpenLead } from './useOpenLead';

/** The last row can be scrolled clear of what floats over the list. */
const clearOfBars = { paddingBottom: 110 };
/** Two leads stand side by side there, and the last may stand alone. */
const wideGround = { paddingBottom: 16, backgroundColor: tokens.colors.white };

interface LeadListProps extends Pick<
  PagedListProps<LeadHit>,
  'rows' | 'paging' | 'onRefresh' | 'onLoadMore' | 'onRenew'
> {
  /** It lies on a white card, with a line under each row. */
  isOnCard?: boolean;
}

/** Draws any list of leads, and opens them. What all rows share is read here, once. */
export function LeadList({ isOnCard = false, ...list }: LeadListProps) {
  const isLarge = useIsLargeLayout();
  const column = useListColumn();
  const isRental = useIsRentalAgentType();
  const { readLeads, markRead } = useReadLeads();
  const openLead = useOpenLead(markRead);

  return (
    <PagedList
      {...list}
      numColumns={isLarge ? 2 : 1}
      keyOf={leadPages.keyOf}
      renderItem={({ item: { _source: lead }, index }) => (
        <LeadRow
          lead={lead}
          read={readLeads.has(lead.lead_id)}
          isLarge={isLarge}
          isRental={isRental}
          hasRule={isOnCard}
          onPress={() => openLead(lead, index)}
        />
      )}
      onEndReachedThreshold={1}
      contentContainerStyle={[column, clearOfBars, isLarge && (isOnCard ? cardPadding : wideGround)]}
      empty={<EmptyLeads />}
    />
  );
}

function EmptyLeads() {
  return (
    <EmptyListings
      mt="$20"
      heading={translate('no_leads_found')}
      message={translate('no_leads_found_desc')}
    />
  );
}
