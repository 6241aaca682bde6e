import { useNavigation } from '@react-navigation/native';
import { AUCTION_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { getCurrentPrice } from '../standing';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';
import { priceByPosition } from './PriceLine';

/** The auction is over, and nothing is decided for this bidder. */
export function CompletedDetailCard(card: CardProps) {
  const navigation = useNavigation();
  const { position, myBidAmount } = card.live;
  const isHighest = position === 'leading';
  const amount = getCurrentPrice(card.live.cardState);
  return (
    <OutcomeCard
      {...card}
      price={{ ...priceByPosition(card.live), amount: (isHighest && myBidAmount) || amount }}
      statusColor={isHighest ? Colors.greenColor : Colors.primary}
      messageAbove={isHighest ? 'OfferDetail.greatNews' : 'OfferDetail.notHighMessage'}
      amount={amount}
      ended="above"
      buttons={
        <Button
          isLight
          testID="continue-exploring"
          onPress={() => navigateUsingHook(navigation, AUCTION_SCREEN, { tabIndex: 0 })}
        >
          {translate('OfferDetail.continueExploring')}
        </Button>
      }
    />
  );
}
