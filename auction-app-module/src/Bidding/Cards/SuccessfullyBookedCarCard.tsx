import { useNavigation } from '@react-navigation/native';
import { BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { useTexts } from '../../Translations/useTexts';
import { Button } from '../../Widgets/Button';
import type { CardProps } from './CardProps';
import { OutcomeCard } from './OutcomeCard';

export function SuccessfullyBookedCarCard(card: CardProps) {
  const t = useTexts();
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
          {t('OfferDetail.viewDetail')}
        </Button>
      }
    />
  );
}
