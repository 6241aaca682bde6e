/*
 * Reads a booking id from the route, asks for that booking and shows its cards, a loader or a
 * failure notice.
 */
import { wholeNumber } from '@sellvane/platform/readers';
import { getBookingDetails } from '../../Api/bookings';
import type { BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { BookingCards } from './BookingCards';

/** One booking, to read. */
export function CarBookingDetailPage() {
  // Everything below relies on this being a number or undefined, not the raw route param.
  const id = wholeNumber(useParams<typeof BOOKING_DETAILS_PAGE>().bookingId);
  // Without an id no request function is handed over. The id is part of the key, so bookings 7 and
  // 8 are told apart.
  const { data: booking, isLoading } = useAuctionQuery(
    ['booking', id],
    id === undefined ? undefined : () => getBookingDetails(id),
  );

  // Data is tested before isLoading, so a booking that is already there stays on the screen during
  // another load. The failure notice is for having neither data nor a load under way.
  return (
    <ScreenFrame testID="booking-detail" background={Colors.calenderEmptyColor}>
      <CustomHeader title={translate('BookCar.bookingDetail')} />
      {booking ? (
        <BookingCards booking={booking} />
      ) : isLoading ? (
        <Loader loading vertical message={translate('Common.fetchingData')} style={{ flex: 1 }} />
      ) : (
        <LoadFailure />
      )}
    </ScreenFrame>
  );
}
