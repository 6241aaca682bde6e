/*
 * Closes a negotiation with an optional message, one button to the next step and the admin fee.
 * The `next` value made by `describeThread` picks both the button's label and its destination, so
 * the two stay in step.
 */
import { useNavigation } from '@react-navigation/native';
import { Spoken } from '@sellvane/platform/Spoken';
import { StyleSheet } from 'react-native';
import { AUCTION_SCREEN, BOOK_CAR, BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { navigateUsingHook, openAnother } from '../../Navigation/navigateUsingHook';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { type TextKey, translate } from '../../Translations/translate';
import { AdminFee } from '../../Widgets/AdminFee';
import { Button } from '../../Widgets/Button';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import type { NextStep } from './describeThread';

/**
 * The keys are the `to` values of `NextStep`, so a new step without a label here fails to compile
 * at the lookup. `as const` keeps the texts as literals, which `translate` can check.
 */
const LABELS = {
  booking: 'Common.viewBookingExpenses',
  bookCar: 'BookCar.bookCarNow',
  liveAuctions: 'View Live Auctions',
} as const;

interface OutcomeProps {
  /**
   * Absent after a sale to this bidder, in which case only the button and the fee part are
   * rendered.
   */
  message?: TextKey;
  next: NextStep;
  adminFee?: number;
}

/** The footer of a settled negotiation. */
export function Outcome({ message, next, adminFee }: OutcomeProps) {
  const navigation = useNavigation();
  const currencyCode = useCurrencyCode();

  const onFooterButtonPress = () => {
    // Each check on `to` narrows the union, which is what makes `bookingId` and `wonOfferId`
    // readable. The last branch takes what remains, `liveAuctions`, and opens tab 0.
    if (next.to === 'booking')
      navigateUsingHook(navigation, BOOKING_DETAILS_PAGE, { bookingId: next.bookingId });
    else if (next.to === 'bookCar') openAnother(navigation, BOOK_CAR, { auctionWonOfferId: next.wonOfferId });
    else navigateUsingHook(navigation, AUCTION_SCREEN, { tabIndex: 0 });
  };

  return (
    <>
      {message ? (
        <Spoken text={translate(message)}>
          <CustomFontTextView style={styles.message}>{translate(message)}</CustomFontTextView>
        </Spoken>
      ) : null}
      <Button testID="negotiation-next" onPress={onFooterButtonPress}>
        {translate(LABELS[next.to])}
      </Button>
      <AdminFee adminFee={adminFee} currencyCode={currencyCode} />
    </>
  );
}

const styles = StyleSheet.create({
  message: { textAlign: 'center', color: Colors.lightBlack },
});
