import { wholeNumber } from '@sellvane/platform/readers';
import { StyleSheet } from 'react-native';
import { getCarBookingDetails } from '../../Api/bookings';
import { IC_NO_RESULT } from '../../Assets/Images';
import type { BOOK_CAR } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { NoResults } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { canBeBooked } from './expenses';
import { Wizard } from './Wizard';

/** Loads a won offer, and leads its winner through the booking. */
export function CarBooking() {
  const offerId = wholeNumber(useParams<typeof BOOK_CAR>().auctionWonOfferId);
  const { data, isLoading } = useAuctionQuery(
    ['wonOffer', offerId],
    offerId ? () => getCarBookingDetails(offerId) : undefined,
  );

  const content = () => {
    if (data && canBeBooked(data.offer)) return <Wizard key={data.offer.id} {...data} />;
    if (isLoading) return <Loader loading message={translate('Common.fetchingData')} style={styles.loader} />;
    if (offerId && !data) return <LoadFailure />;
    return (
      <NoResults
        imageResource={IC_NO_RESULT}
        title={translate('BookCar.noServiceExpenseError')}
        subTitle={translate('BookCar.noExpenseAgainstCar')}
        color={Colors.transparent}
      />
    );
  };

  return (
    <ScreenFrame testID="car-booking">
      <CustomHeader title={translate('BookCar.carBooking')} />
      {content()}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
