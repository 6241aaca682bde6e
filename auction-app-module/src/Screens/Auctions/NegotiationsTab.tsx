import { auctionNegotiationsEvent } from '../../Analytics/eventParams';
import { QJA_NEGOTIATION_REFRESH } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { negotiationAuctionsNode, negotiationNode } from '../../Realtime/nodes';
import { useLive, useLiveByIds } from '../../Realtime/useLive';
import { useAuctionUser } from '../../State/useAuctionSelector';
import { useTexts } from '../../Translations/useTexts';
import { NegotiationCard } from '../../Widgets/NegotiationCard';
import { NegotiationShimmer } from '../../Widgets/NegotiationShimmer';
import { joinNegotiations } from './joinNegotiations';
import { LiveList } from './LiveList';
import { useOpenAuction } from './useOpenAuction';

/** The bidder's negotiations as they stand at this moment. */
export function NegotiationsTab({ setListingCount }: { setListingCount: (count: number) => void }) {
  const t = useTexts();
  const user = useAuctionUser();
  const openAuction = useOpenAuction();
  const entries = useLive(negotiationAuctionsNode(user?.id));
  const ids = Object.values(entries.value ?? {}).map(entry => entry?.negotiation?.negotiation_id);
  const negotiations = useLiveByIds(ids, negotiationNode);

  const refresh = () => {
    triggerEvent(QJA_NEGOTIATION_REFRESH, auctionNegotiationsEvent(user, QJA_NEGOTIATION_REFRESH));
    entries.retry();
    negotiations.retry();
  };

  return (
    <LiveList
      testID="auction-list-negotiations"
      rows={joinNegotiations(entries.value, negotiations.values)}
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
      onRefresh={refresh}
      setListingCount={setListingCount}
      loader={<NegotiationShimmer />}
      emptyText={t('Common.noDataFoundNegotiations')}
    />
  );
}
