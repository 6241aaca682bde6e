import { useNavigation } from '@react-navigation/native';
import { BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';

export function SuccessfullyBookedCarCard(card: CardProps) {
  const navigation = useNavigation();
  const { won_offer, highest_offer } = card.live.cardState;
  const amount = won_offer?.final_amount || highest_offer?.final_amount;
  const openBooking = () =>
    navigateUsingHook(navigation, BOOKING_DETAILS_PAGE, { bookingId: won_offer?.booking?.id });
  return (
    <OutcomeCard
      {...card}
      price={{ label: 'Invoices.totalAmount', amount, color: Colors.greenColor }}
      statusColor={Colors.appGreen}
      amount={amount}
      buttons={
        <Button isLight testID="view-detail" onPress={openBooking}>
          {translate('OfferDetail.viewDetail')}
        </Button>
      }
    />
  );
}
