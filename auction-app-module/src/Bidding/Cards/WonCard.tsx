import { useNavigation } from '@react-navigation/native';
import { QJA_BOOK_CAR_NOW } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { BOOK_CAR } from '../../Constants/RouteNames';
import { openAnother } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { getCurrentPrice } from '../standing';
import { ButtonRow, ViewNegotiationButton } from './BidButtons';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';

export function WonCard(card: CardProps) {
  const navigation = useNavigation();
  const { cardState, user, myBidAmount, myNegotiationId } = card.live;
  const agreed = cardState.won_offer?.final_amount;

  const getAuctionDetailForBookings = () => {
    triggerDetailEvent(user, cardState, QJA_BOOK_CAR_NOW);
    openAnother(navigation, BOOK_CAR, { auctionWonOfferId: cardState.won_offer?.id });
  };

  return (
    <OutcomeCard
      {...card}
      price={{
        label: 'OfferDetail.acceptedBid',
        amount: agreed || myBidAmount,
        color: Colors.greenColor,
      }}
      statusColor={Colors.appGreen}
      amount={agreed || getCurrentPrice(cardState)}
      messageBelow="OfferDetail.acceptedNegotiationMessage"
      buttons={
        <ButtonRow>
          {myNegotiationId !== undefined && <ViewNegotiationButton id={myNegotiationId} />}
          <Button testID="book-now" onPress={getAuctionDetailForBookings}>
            {translate('OfferDetail.bookNow')}
          </Button>
        </ButtonRow>
      }
    />
  );
}
