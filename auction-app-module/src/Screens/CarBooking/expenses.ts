import { DOOR_STEP_DELIVERY, PICK_UP_DELIVERY } from '../../Constants/Constants';
import type { BookingExpense, WonOffer } from '../../Records/Booking';

/** The fee lines by their type of service, each group in the order of the lines. */
export function getBookingExpenses(expenses: BookingExpense[] = []) {
  const ofType = (type: string) => expenses.filter(line => line.booking_service?.service_type === type);
  return {
    fixed: ofType('fixed'),
    additional: ofType('additional'),
    [DOOR_STEP_DELIVERY]: ofType(DOOR_STEP_DELIVERY),
    [PICK_UP_DELIVERY]: ofType(PICK_UP_DELIVERY),
  };
}

/** A booking needs fixed fees and some way of getting the car. */
export function canBeBooked(offer: WonOffer) {
  const groups = getBookingExpenses(offer.booking_expenses);
  return groups.fixed.length > 0 && groups[DOOR_STEP_DELIVERY].length + groups[PICK_UP_DELIVERY].length > 0;
}

/** A city that the car can be brought to. Its id is that of its fee line. */
export type DeliveryCity = Pick<BookingExpense, 'id' | 'name' | 'price'>;

export const getDoorStepDeliveryLocations = (lines: BookingExpense[]): DeliveryCity[] =>
  lines.map(({ id, name, price, booking_service }) => ({
    id,
    name: booking_service?.city_to?.name ?? name,
    price,
  }));
