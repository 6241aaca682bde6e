import { useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useState } from 'react';
import { QJA_AUTO_BID_TOGGLE, QJA_CONFIRM_OFFER } from '../Analytics/events';
import { triggerDetailEvent } from '../Analytics/triggerDetailEvent';
import { createAutoBid, getAuctionDetails, placeAnOffer, updateAutoBid } from '../Api/auctions';
import { AUTO_BID_BOTTOM_SHEET, BID_BOTTOM_SHEET } from '../Constants/Constants';
import { showSuccess } from '../Helpers/showToastMessage';
import { myAutoBidsNode, myOffersNode } from '../Realtime/nodes';
import type { Auction } from '../Records/Auction';
import type { AutoBid } from '../Records/UserLiveData';
import { answeredOrShown } from '../Requests/answeredOrShown';
import { type About, useAuctionMutation } from '../Requests/useAuctionMutation';
import type { AuctionUser } from '../State/AuctionStore';
import { translate } from '../Translations/translate';
import { type AutoBidChoice, isAsChosen } from './bids';

/** The bidder, and the running auction that they may bid in. */
interface Seat {
  cardState: Auction;
  user: AuctionUser;
  myBidAmount: number | undefined;
  autoBid: AutoBid | undefined;
  isPreferred: boolean | undefined;
  area: string | undefined;
}

type Sheet = typeof BID_BOTTOM_SHEET | typeof AUTO_BID_BOTTOM_SHEET;

export type Bidding = ReturnType<typeof useBidding>;

/**
 * The two bid sheets and what they send: one request at most for each opening of a sheet, and none unless `seat` says
 * that the user may bid. The bidder can bid again while an answer is still missing. If both bids are taken, the price
 * shows it; what the first answer says is not told any more.
 */
export function useBidding(seat: Seat | undefined) {
  const [opened, setOpened] = useState<{ sheet: Sheet; seatKey: string }>();
  const seatKey = seat && `${seat.user.id} in ${seat.cardState.id}`;
  // An amount that was chosen for another user or auction, or before the end, must not go out.
  if (opened && opened.seatKey !== seatKey) setOpened(undefined);
  const openSheet = opened?.sheet;
  const closeSheet = () => setOpened(undefined);
  const newest = useNewestOnly();

  /** Whether the bidder leads with this very amount, and did not before. The card may show it later. */
  const findBid = async ({ cardState, user, myBidAmount }: Seat, amount: number, about: About) => {
    const { highest_offer } = await getAuctionDetails(cardState.id);
    const isOwn = highest_offer?.bidder?.id === user.id && highest_offer.bid_amount === amount;
    if (!isOwn || amount === myBidAmount) return false;
    showSuccess(translate('OfferDetail.yourBidHighest'), about());
    return true;
  };

  const [bid, { isLoading: sendingOfferCall }] = useAuctionMutation(
    ({ amount, ...from }: Seat & { amount: number }, about: About) => {
      const { cardState, user, myBidAmount, isPreferred, area } = from;
      const send = async () => {
        const { message, offer } = await newest(() =>
          placeAnOffer({ amount, user_id: user.id, auction_id: cardState.id, is_preferred: isPreferred }),
        );
        showSuccess(message, about());
        triggerDetailEvent(user, cardState, QJA_CONFIRM_OFFER, offer?.bid_amount, area);
      };
      return answeredOrShown({
        send,
        node: myOffersNode(user.id),
        // An older bid of the same amount proves nothing, and must not hide that this one was refused.
        isShown: offers => amount !== myBidAmount && offers[cardState.id]?.bid_amount === amount,
        find: () => findBid(from, amount, about),
        newest,
        about,
      });
    },
    { nameOf },
  );

  const [switchAutoBid, { isLoading: autoBidLoading }] = useAuctionMutation(
    ({ choice, ...from }: Seat & { choice: AutoBidChoice }, about: About) => {
      const { cardState, user, area } = from;
      triggerDetailEvent(user, cardState, QJA_AUTO_BID_TOGGLE, undefined, area);
      return answeredOrShown({
        send: () => newest(() => sendAutoBid(from, choice)),
        node: myAutoBidsNode(user.id),
        isShown: autoBids => isAsChosen(autoBids[cardState.id], choice),
        // It bids at once, and with its maximum if that is one step up.
        find: async () => choice.autoBid && findBid(from, choice.maximum, about),
        newest,
        about,
      });
    },
    { nameOf },
  );

  const open = (sheet: Sheet) => {
    if (seatKey && !sendingOfferCall && !autoBidLoading) setOpened({ sheet, seatKey });
  };

  return {
    openSheet,
    closeSheet,
    sendingOfferCall,
    autoBidLoading,
    handleMakeAnOfferClick: () => open(BID_BOTTOM_SHEET),
    handleAutoBidBottomSheet: () => open(AUTO_BID_BOTTOM_SHEET),
    sendPlaceAnOfferCall: (amount: number) => {
      closeSheet();
      if (seat && openSheet) void bid({ ...seat, amount });
    },
    handleAutoBidToggle: (choice: AutoBidChoice) => {
      closeSheet();
      if (seat && openSheet) void switchAutoBid({ ...seat, choice });
    },
  };
}

async function sendAutoBid({ cardState, autoBid, isPreferred }: Seat, choice: AutoBidChoice) {
  if (choice.autoBid) {
    const auto_bid = { max_bid_amount: choice.maximum, auction_id: cardState.id, is_preferred: isPreferred };
    return createAutoBid({ auto_bid });
  }
  if (autoBid?.id === undefined) throw new Error('The automatic bid has no id to pause it by');
  return updateAutoBid({ auto_bid: { is_active: false } }, autoBid.id);
}

const nameOf = ({ cardState }: Pick<Seat, 'cardState'>) => cardState.inventory?.full_title;
