import { getBookingDetails } from '../../Api/bookings';
import { IC_NO_OFFER } from '../../Assets/Images';
import type { BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { wholeNumber } from '../../Records/readers';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useIsSigningOn } from '../../Session/useIsSigningOn';
import { Colors } from '../../Theme/Colors';
import { useTexts } from '../../Translations/useTexts';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Loader } from '../../Widgets/Loader';
import { NoResults } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { BookingCards } from './BookingCards';

/** One booking, to read. */
export function CarBookingDetailPage() {
  const t = useTexts();
  const isSigningOn = useIsSigningOn();
  const id = wholeNumber(useParams<typeof BOOKING_DETAILS_PAGE>().bookingId);
  const { data: booking, isLoading } = useAuctionQuery(
    ['booking', id],
    id === undefined ? undefined : () => getBookingDetails(id),
    { isQuiet: true },
  );

  return (
    <ScreenFrame testID="booking-detail" background={Colors.calenderEmptyColor}>
      <CustomHeader title={t('BookCar.bookingDetail')} />
      {booking ? (
        <BookingCards booking={booking} />
      ) : isLoading || isSigningOn ? (
        <Loader loading vertical message={t('Common.fetchingData')} style={{ flex: 1 }} />
      ) : (
        <NoResults
          imageResource={IC_NO_OFFER}
          title={t('Errors.somethingWrong')}
          subTitle={t('Errors.pleaseTryAgain')}
        />
      )}
    </ScreenFrame>
  );
}
