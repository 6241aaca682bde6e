/*
 * Turns a stored booking into the nested record that the app reads. `bookingRecord` brings
 * together the booking, the dealer's contact and the origin of the request, and uses
 * `expenseRecord` for the charges. Reference numbers are derived from ids on the spot and not
 * stored.
 */
import { makeNameOf, picturesOf, trimOf } from '../auctions/cars';
import type { Booking, Expense, Paper } from '../auctions/types';
import { gulfTime } from '../world/dates';
import type { Dealer } from '../world/types';
import { LABELS } from './fees';

/** A payment gets its reference, and a receipt, once the finance team has verified it. */
export const isPaid = ({ status }: Booking) => status === 'in-transfer' || status === 'delivered';

/**
 * The inner price is the one before the discount and falls back to the price paid: an admin fee of
 * 1000 shows 1450 there, the ownership transfer 400 in both places.
 */
export const expenseRecord = ({ id, name, type, price, listPrice = price, city }: Expense) => ({
  id,
  name,
  price,
  booking_service: { service_type: type, price: listPrice, city_to: city ?? null },
});

export function bookingRecord(booking: Booking, { contact }: Dealer, origin: string) {
  const { id, car, receiver, point } = booking;
  // Papers are stored with a path alone, so the host comes from the request. Those without a label
  // id, such as payment proofs, get null.
  const paperRecord = (paper: Paper) => ({
    id: paper.id,
    file_name: paper.fileName,
    content_type: paper.type,
    label: LABELS.find(label => label.id === paper.labelId) ?? null,
    url: origin + paper.path,
    original: origin + paper.path,
  });
  const proofs = booking.proofs.map(paperRecord);
  // Booking 18055 becomes BK-18055 with lead LD-40055. Without a pin both coordinates are empty
  // strings, while a coordinate of 0 would still be written as "0".
  return {
    id,
    reference_number: `BK-${id}`,
    status: { slug: booking.status },
    amount: booking.amount,
    seller_expectations: booking.expectation,
    created_at: gulfTime(booking.createdAt),
    main_picture: { original: origin + picturesOf(car)[0] },
    inventory: {
      id: booking.inventoryId,
      car: {
        reference_number: `CAR-${booking.inventoryId}`,
        model_year: car.year,
        make: { name: makeNameOf(car.make) },
        model: { name: car.model.name },
        variant: { name: trimOf(car) },
        mileage: car.kilometers,
        transmission: 'automatic',
        assembly: { name: car.assembly },
        engine_capacity: String(car.engineCapacity),
      },
    },
    offer: { reference_number: `OF-${booking.offer.id}`, bid_amount: booking.offer.amount },
    crm_lead: { reference_number: `LD-${id + 22_000}` },
    crm_payments: isPaid(booking) ? [{ reference_number: `PAY-${id}` }] : [],
    bidder: { name: contact.name, phone: contact.phone.replace('+', '00'), email: contact.email },
    booking_expenses: booking.expenses.map(expenseRecord),
    receiver_name: receiver.name,
    receiver_email: receiver.email,
    receiver_phone: receiver.phone,
    receiver_address: receiver.address,
    latitude: String(point?.latitude ?? ''),
    longitude: String(point?.longitude ?? ''),
    payment_proof: proofs[0] ?? null,
    payment_proofs: proofs,
    documents: booking.documents.map(paperRecord),
  };
}
