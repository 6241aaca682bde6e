import { Colors } from '../../Theme/Colors';
import { getLastOffer } from '../offerState';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';
import { ViewNegotiationButton } from './ViewNegotiationButton';

/** Also for a negotiation that has timed out. */
export function NegotiationRejectedCard(card: CardProps) {
  const { cardState, negotiation, standing, myNegotiationId } = card.live;
  const { amount } = getLastOffer(cardState, negotiation);
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.rejectedOffer',
        amount: amount || standing.myBidAmount,
        color: Colors.primary,
      }}
      status="OfferDetail.offerhasbeenrejected"
      statusColor={Colors.primary}
      amount={amount}
      messageBelow="OfferDetail.rejectedNegotiationMessage"
      ended="below"
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}
