import { IC_PRICE_UP } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { getLastOffer } from '../offerState';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';
import { ViewNegotiationButton } from './ViewNegotiationButton';

/** The bid was the highest, and the seller has not answered it yet. */
export function NegotiationPendingNotRevisedCard(card: CardProps) {
  const { cardState, negotiation, standing } = card.live;
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.higestBidTitle',
        amount: standing.myBidAmount,
        color: Colors.greenColor,
        arrow: IC_PRICE_UP,
      }}
      status="OfferDetail.yourBidWasHighest"
      statusColor={Colors.greenColor}
      messageAbove="OfferDetail.greatNews"
      amount={getLastOffer(cardState, negotiation).amount}
      ended="above"
      buttons={<ViewNegotiationButton id={cardState.negotiation_id} />}
    />
  );
}
