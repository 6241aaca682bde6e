import type { BookingRequest } from '../../Api/bookings';
import { DOOR_STEP_DELIVERY, PICK_UP_DELIVERY } from '../../Constants/Constants';
import type { WonOffer } from '../../Records/Booking';
import type { UploadFile } from '../../Uploads/UploadFile';
import type { BookingForm, Delivery } from './bookingForm';
import { getBookingExpenses } from './expenses';

const FILS_IN_A_DIRHAM = 100;

/** The fee line of a way of delivery: none until a city is chosen, and none where the offer lacks it. */
export const deliveryExpenseOf = (offer: WonOffer, form: BookingForm, delivery: Delivery) =>
  delivery === DOOR_STEP_DELIVERY
    ? form.selectedLocation
    : getBookingExpenses(offer.booking_expenses)[PICK_UP_DELIVERY].at(0);

/** Both the total and the ids that are sent come from this one list. */
function chargedExpenses(offer: WonOffer, form: BookingForm) {
  const delivery = form.delivery && deliveryExpenseOf(offer, form, form.delivery);
  return [
    ...getBookingExpenses(offer.booking_expenses).fixed,
    ...form.selectedAdditionalValues,
    ...(delivery ? [delivery] : []),
  ];
}

/** Added up in fils: fractions of a dirham do not add up exactly. */
export const totalOf = (offer: WonOffer, form: BookingForm) =>
  [offer.final_amount, ...chargedExpenses(offer, form).map(({ price }) => price)]
    .map((amount = 0) => Math.round(amount * FILS_IN_A_DIRHAM))
    .reduce((sum, fils) => sum + fils) / FILS_IN_A_DIRHAM;

/** The city and the address at which the car is parked. */
export const parkedAt = ({ inventory }: WonOffer, separator: string) =>
  [inventory?.city?.name, inventory?.location?.address].filter(Boolean).join(separator);

const idsOf = (files: (UploadFile | undefined)[]) => files.flatMap(file => file?.serverId ?? []);
const documentIdsOf = (form: BookingForm) => idsOf([form.emiratesIdFront, form.emiratesIdBack]);

export function carDeliveryFieldsValidation(form: BookingForm) {
  const hasDestination =
    form.delivery === DOOR_STEP_DELIVERY
      ? form.selectedLocation !== undefined && form.doorStepDeliveryAddress.trim() !== ''
      : form.delivery === PICK_UP_DELIVERY;
  const hasReceiver = [form.name, form.email, form.phone].every(text => text.trim() !== '');
  return hasDestination && hasReceiver && documentIdsOf(form).length === 2;
}

export const carPaymentFieldsValidation = (form: BookingForm) => idsOf(form.proofs).length > 0;

export function bookingOf(offer: WonOffer, form: BookingForm): BookingRequest {
  // The door-step address and its pin are kept for a change of mind, but a pick-up is sent without them.
  const isDelivered = form.delivery === DOOR_STEP_DELIVERY;
  const pin = isDelivered ? form.pin : undefined;
  return {
    receiver_name: form.name.trim(),
    receiver_email: form.email.trim(),
    receiver_phone: form.phone.trim(),
    receiver_address: isDelivered ? form.doorStepDeliveryAddress.trim() : parkedAt(offer, ', '),
    latitude: pin?.latitude ?? '',
    longitude: pin?.longitude ?? '',
    offer_id: offer.id,
    amount: totalOf(offer, form),
    inventory_id: offer.inventory?.id,
    payment_proof_ids: idsOf(form.proofs),
    document_ids: documentIdsOf(form),
    booking_expense_ids: chargedExpenses(offer, form).map(({ id }) => id),
  };
}
