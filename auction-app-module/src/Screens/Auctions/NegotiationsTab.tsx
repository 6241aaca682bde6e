import { useState } from 'react';
import { auctionNegotiationsEvent } from '../../Analytics/eventParams';
import { QJA_NEGOTIATION_REFRESH } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { negotiationAuctionsNode, negotiationNode } from '../../Realtime/nodes';
import { useLive, useLiveByIds } from '../../Realtime/useLive';
import { useAuctionUser } from '../../State/hooks';
import { translate } from '../../Translations/translate';
import { NegotiationCard } from '../../Widgets/NegotiationCard';
import { NegotiationShimmer } from '../../Widgets/NegotiationShimmer';
import { joinNegotiations } from './buildAuctionList';
import { LiveList } from './LiveList';
import { useOpenAuction } from './useOpenAuction';

/** The bidder's negotiations as they stand at this moment. */
export function NegotiationsTab({
  setListingCount,
}: {
  setListingCount: (count: number | undefined) => void;
}) {
  const user = useAuctionUser();
  const openAuction = useOpenAuction();
  const entries = useLive(negotiationAuctionsNode(user?.id));
  const ids = Object.values(entries.value ?? {}).map(entry => entry?.negotiation?.negotiation_id);
  const negotiations = useLiveByIds(ids, negotiationNode);

  // Each is told by itself, the oldest first: a list that grew with them would carry off whoever scrolls at once.
  const [isComplete, setComplete] = useState(false);
  if (!isComplete && entries.value && !negotiations.isLoading) setComplete(true);

  const countRefresh = () =>
    triggerEvent(QJA_NEGOTIATION_REFRESH, auctionNegotiationsEvent(user, QJA_NEGOTIATION_REFRESH));

  return (
    <LiveList
      testID="auction-list-negotiations"
      rows={isComplete ? joinNegotiations(entries.value, negotiations.values) : []}
      renderItem={({ item }) => (
        <NegotiationCard
          negotiation={item}
          onCardPress={() =>
            openAuction({ inventory: item, auctionId: item.auction?.id, fromNegotiationTab: true })
          }
        />
      )}
      isLoading={entries.isLoading || negotiations.isLoading}
      hasFailed={entries.hasFailed}
      onRefresh={countRefresh}
      setListingCount={setListingCount}
      loader={<NegotiationShimmer />}
      emptyText={translate('Common.noDataFoundNegotiations')}
    />
  );
}
