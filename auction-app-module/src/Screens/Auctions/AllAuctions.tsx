import { createContext, use } from 'react';
import { type TAB_LIVE, TAB_UPCOMING } from '../../Constants/Constants';
import { liveAuctionsNode, myOffersNode, upcomingAuctionsNode } from '../../Realtime/nodes';
import { useLive } from '../../Realtime/useLive';
import type { Auction } from '../../Records/Auction';
import type { UserLiveData } from '../../Records/UserLiveData';
import { useAuctionUser } from '../../State/hooks';
import { translate } from '../../Translations/translate';
import { AuctionShimmers } from '../../Widgets/AuctionShimmers';
import { AuctionCard } from './AuctionCard';
import type { AuctionRow } from './buildAuctionList';
import { LiveList } from './LiveList';
import { useAuctionList } from './useAuctionList';

interface AllAuctionsProps {
  tabStatus: typeof TAB_LIVE | typeof TAB_UPCOMING;
  index: number;
  setListingCount: (count: number | undefined) => void;
  onStarPress: () => void;
}

/** Bids reach the cards this way, past the list, which would otherwise lay itself out anew for each. */
const Bidding = createContext<{ records?: Map<number, Auction>; myOffers?: UserLiveData['my_offers'] }>({});

/** The live or the upcoming auctions. */
export function AllAuctions({ tabStatus, index, setListingCount, onStarPress }: AllAuctionsProps) {
  const { rows, records, isLoading, hasFailed } = useAuctionList(
    tabStatus === TAB_UPCOMING ? upcomingAuctionsNode : liveAuctionsNode,
  );
  const { value: myOffers } = useLive(myOffersNode(useAuctionUser()?.id));

  return (
    <Bidding value={{ records, myOffers }}>
      <LiveList
        testID={`auction-list-${tabStatus}`}
        rows={rows}
        renderItem={({ item }) => <ListItem row={item} tabIndex={index} onStarPress={onStarPress} />}
        isLoading={isLoading}
        hasFailed={hasFailed}
        setListingCount={setListingCount}
        loader={<AuctionShimmers timerPlaceHolder />}
        emptyText={translate('Common.noDataFoundAuctions')}
      />
    </Bidding>
  );
}

interface ListItemProps {
  row: AuctionRow;
  tabIndex: number;
  onStarPress: () => void;
}

/** Hears of every bid, and draws its card anew only for one on its own auction. */
function ListItem({ row, tabIndex, onStarPress }: ListItemProps) {
  const { records, myOffers } = use(Bidding);
  const auction = records?.get(row.id);
  const myBid = myOffers?.[row.id]?.bid_amount;
  return auction ? (
    <AuctionCard
      auction={auction}
      myBid={myBid}
      isPreferred={row.isPreferred}
      tabIndex={tabIndex}
      onStarPress={onStarPress}
    />
  ) : null;
}
