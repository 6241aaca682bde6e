import { triggerEvent } from '../../Analytics/triggerEvent';
import { getNameOfCar } from '../../Helpers/carNames';
import type { WonOffer } from '../../Records/Booking';
import { useAuctionUser } from '../../State/hooks';

/** Sends an event of the booking, with what all of them tell of the car and the bidder. */
export function useBookingEvents({ inventory, auction }: WonOffer) {
  const user = useAuctionUser();
  const car = inventory?.inventoriable;
  return (name: string, others?: object) =>
    triggerEvent(name, {
      userId: user?.id,
      makeModelVariant: getNameOfCar(car),
      modelYear: car?.model_year,
      numberOfBidsOnCar: auction?.valid_offers_count,
      highestOffer: auction?.highest_bid,
      mileage: car?.mileage,
      transmission: car?.transmission,
      carReference: car?.reference_number,
      groups: JSON.stringify(user?.groups),
      ...others,
    });
}
