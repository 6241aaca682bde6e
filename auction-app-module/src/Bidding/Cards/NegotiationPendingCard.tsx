import { Colors } from '../../Theme/Colors';
import { getLastOffer } from '../offerState';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';
import { ViewNegotiationButton } from './ViewNegotiationButton';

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
      status={isSellersTurn ? 'OfferDetail.buyerRevised' : 'OfferDetail.sellerRevised'}
      statusColor={Colors.appGreen}
      amount={amount}
      messageBelow={isSellersTurn ? 'OfferDetail.negotiationUserMessage' : 'OfferDetail.negotiationMessage'}
      buttons={<ViewNegotiationButton id={myNegotiationId} />}
    />
  );
}
