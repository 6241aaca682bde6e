import { Colors } from '../../Theme/Colors';
import { getLastOffer } from '../offerState';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';
import { ViewNegotiationButton } from './ViewNegotiationButton';

/** The bidder has accepted a price, which the seller has still to confirm. */
export function NegotiationAcceptedCard(card: CardProps) {
  const { cardState, negotiation, standing, myNegotiationId } = card.live;
  const { amount } = getLastOffer(cardState, negotiation);
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.awaitingMessage',
        amount: amount || standing.myBidAmount,
        color: Colors.greenColor,
      }}
      status="OfferDetail.awaitingMessage"
      statusColor={Colors.appGreen}
      messageAbove="OfferDetail.offerSharedMessage"
      amount={amount}
      ended="above"
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}
