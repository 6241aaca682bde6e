/*
 * Tells the bidder that the car is booked, and leads on to the detail of the offer. The title and
 * the message are put together once and used twice: as the texts on the page, and as the one text
 * that is handed to Spoken. The button is what reports the event and leaves the page.
 */
import { useNavigation } from '@react-navigation/native';
import { Spoken } from '@sellvane/platform/Spoken';
import { StyleSheet, View } from 'react-native';
import { QJA_CAR_BOOKED } from '../../Analytics/events';
import { IC_WHITE_TICK_MARK } from '../../Assets/Images';
import { OFFER_DETAIL } from '../../Constants/RouteNames';
import { finishIn } from '../../Navigation/navigateUsingHook';
import type { WonOffer } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { shared } from './styles';
import { useBookingEvents } from './useBookingEvents';

interface ConfirmationProps {
  offer: WonOffer;
  /** An earlier try has been booked, for this address, and not the last one. */
  earlierAddress?: string;
}

export function Confirmation({ offer, earlierAddress }: ConfirmationProps) {
  const navigation = useNavigation();
  const track = useBookingEvents(offer);

  // The event goes out before the navigation that ends this page. An offer may have no auction:
  // the check then passes on the empty value itself, where reading its id would throw. An auction
  // with id 5 gives { auctionId: 5 }.
  const finish = () => {
    track(QJA_CAR_BOOKED);
    finishIn(navigation, OFFER_DETAIL, offer.auction && { auctionId: offer.auction.id });
  };

  const title = translate('BookCar.yourCarIsBooked');
  // Without an earlier address this is one paragraph. With one, a blank line and a second
  // paragraph follow, which has the address on a line of its own. An empty address counts as none.
  const message = [
    translate('BookCar.waitingMessage'),
    ...(earlierAddress ? [`${translate('Errors.firstTryHolds')}\n${earlierAddress}`] : []),
  ].join('\n\n');
  return (
    <View testID="booking-confirmation" style={styles.page}>
      <Spoken text={`${title}\n${message}`} style={styles.message}>
        <View style={styles.badge}>
          <Icon img={IC_WHITE_TICK_MARK} size={44} />
        </View>
        <CustomFontTextView style={[shared.strong, styles.title]}>{title}</CustomFontTextView>
        <CustomFontTextView style={styles.text}>{message}</CustomFontTextView>
      </Spoken>
      <Button testID="booking-done" onPress={finish}>
        {translate('BookCar.doneMessage')}
      </Button>
    </View>
  );
}

/**
 * The message takes all the height that is free, which keeps the button at the bottom. The badge's
 * radius is half its width, which makes it round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: MetricsSizes.large },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: MetricsSizes.regular },
  badge: {
    width: 96,
    height: 96,
    borderRadius: 48,
    marginBottom: MetricsSizes.regular,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
  title: { fontSize: FontSize.extraLarge, textAlign: 'center' },
  text: { maxWidth: 280, color: Colors.subtitleColor, textAlign: 'center' },
});
