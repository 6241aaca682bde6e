import { IC_PRICE_UP } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { getLastOffer } from '../offerState';
import { ViewNegotiationButton } from './BidButtons';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';

/** The bidder has accepted a price, which the seller has still to confirm. */
export function NegotiationAcceptedCard(card: CardProps) {
  const { cardState, negotiation, myBidAmount, myNegotiationId } = card.live;
  const { amount } = getLastOffer(cardState, negotiation);
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.awaitingMessage',
        amount: amount || myBidAmount,
        color: Colors.greenColor,
      }}
      statusColor={Colors.appGreen}
      messageAbove="OfferDetail.offerSharedMessage"
      amount={amount}
      ended="above"
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}

/** The seller has named a new price, which the bidder may have answered since. */
export function NegotiationPendingCard(card: CardProps) {
  const { cardState, negotiation, myNegotiationId } = card.live;
  const { amount, isSellersTurn } = getLastOffer(cardState, negotiation);
  return (
    <OutcomeCard
      {...card}
      price={{
        label: isSellersTurn ? 'OfferDetail.buyerRevised' : 'OfferDetail.sellerRevisedExp',
        amount: amount || cardState.seller_expectations,
        color: Colors.greenColor,
      }}
      statusColor={Colors.appGreen}
      amount={amount}
      messageBelow={isSellersTurn ? 'OfferDetail.negotiationUserMessage' : 'OfferDetail.negotiationMessage'}
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}

/** The bid was the highest, and the seller has not answered it yet. */
export function NegotiationPendingNotRevisedCard(card: CardProps) {
  const { cardState, negotiation, myBidAmount } = card.live;
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.higestBidTitle',
        amount: myBidAmount,
        color: Colors.greenColor,
        arrow: IC_PRICE_UP,
      }}
      statusColor={Colors.greenColor}
      messageAbove="OfferDetail.greatNews"
      amount={getLastOffer(cardState, negotiation).amount}
      ended="above"
      buttons={<ViewNegotiationButton id={cardState.negotiation_id} />}
    />
  );
}

/** Also for a negotiation that has timed out. */
export function NegotiationRejectedCard(card: CardProps) {
  const { cardState, negotiation, myBidAmount, myNegotiationId } = card.live;
  const { amount } = getLastOffer(cardState, negotiation);
  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.rejectedOffer',
        amount: amount || myBidAmount,
        color: Colors.primary,
      }}
      statusColor={Colors.primary}
      amount={amount}
      messageBelow="OfferDetail.rejectedNegotiationMessage"
      ended="below"
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}
