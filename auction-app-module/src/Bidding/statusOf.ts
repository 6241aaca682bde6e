import type { TextKey } from '../Translations/translate';
import { getLastOffer } from './offerState';
import type { LiveAuction } from './useLiveAuction';

/** How an auction that is over ended for this bidder. */
export function statusOf({ offerState, position, cardState, negotiation }: LiveAuction): TextKey | undefined {
  switch (offerState) {
    case 'completed':
      return position === 'leading' ? 'OfferDetail.yourBidWasHighest' : 'OfferDetail.yourBidWasNotTheHighest';
    case 'negotiation-opened':
      return 'OfferDetail.yourBidWasHighest';
    case 'negotiation-revised':
      return getLastOffer(cardState, negotiation).isSellersTurn
        ? 'OfferDetail.buyerRevised'
        : 'OfferDetail.sellerRevised';
    case 'negotiation-accepted':
      return 'OfferDetail.awaitingMessage';
    case 'negotiation-rejected':
      return 'OfferDetail.offerhasbeenrejected';
    case 'won':
      return 'OfferDetail.offerHasBeenAccepted';
    case 'booked':
      return 'OfferDetail.successfullyCarBooked';
    default:
      return undefined;
  }
}
