/*
 * Turns a booking into a card for the booking lists, with the car's name, specs, picture and
 * prices. The layout belongs to OfferListingCard and BidPriceCard, both told through bookingCard
 * that they show a booking.
 */
import { useNavigation } from '@react-navigation/native';
import { BOOKING_DETAILS_PAGE } from '../../Constants/RouteNames';
import { getNameOfBookedCar } from '../../Helpers/carNames';
import { getFirstForBookingListings } from '../../Helpers/pictures';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { Booking } from '../../Records/Booking';
import { useCurrencyCode } from '../../State/hooks';
import { BidPriceCard } from '../../Widgets/BidPriceCard';
import { specDataOf } from '../../Widgets/CarSpecCard';
import { OfferListingCard } from '../../Widgets/OfferListingCard';

export function BookingCard({ booking }: { booking: Booking }) {
  const navigation = useNavigation();
  const currencyCode = useCurrencyCode();
  // Undefined when the booking has no inventory or no car, so the name and spec helpers must both
  // accept that.
  const car = booking.inventory?.car;
  // A press passes on only the id. The detail screen loads the booking itself, so it does not
  // depend on the row that was pressed.
  return (
    <OfferListingCard
      testID={`booking-card-${booking.id}`}
      bookingCard
      imageUrl={getFirstForBookingListings(booking)}
      carName={getNameOfBookedCar(car)}
      specData={specDataOf(car)}
      onCardPress={() => navigateUsingHook(navigation, BOOKING_DETAILS_PAGE, { bookingId: booking.id })}
      prices={
        <BidPriceCard
          bookingCard
          currencyCode={currencyCode}
          sellerExpectation={booking.seller_expectations}
          itemAmount={booking.amount}
        />
      }
    />
  );
}
