import { listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { readStatus } from './Auction';
import { readCar, readInventory, readNamed, readPicture } from './Inventory';

/** One fee line. */
const readBookingExpense = record(
  {
    id: wholeNumber,
    name: text,
    price: number,
    booking_service: record({ service_type: text, price: number, city_to: readNamed }),
  },
  'id',
);
export type BookingExpense = Read<typeof readBookingExpense>;

/** An offer as it is booked. */
export const readWonOffer = record(
  {
    id: wholeNumber,
    final_amount: number,
    booking_expenses: listOf(readBookingExpense),
    inventory: readInventory,
    auction: record({ id: wholeNumber, valid_offers_count: number, highest_bid: number }),
  },
  'id',
);
export type WonOffer = Read<typeof readWonOffer>;

/** Says what a document shows, such as the front of an identity card. */
export const readDocumentLabel = record({ id: wholeNumber, name: text, slug: text }, 'id');
export type DocumentLabel = Read<typeof readDocumentLabel>;

const readAttachment = record({
  id: wholeNumber,
  file_name: text,
  content_type: text,
  label: readDocumentLabel,
  url: text,
  original: text,
});
export type Attachment = Read<typeof readAttachment>;

const readReferenced = record({ reference_number: text });

export const readBooking = record(
  {
    id: wholeNumber,
    reference_number: text,
    status: readStatus,
    amount: number,
    seller_expectations: number,
    created_at: text,
    main_picture: readPicture,
    inventory: record({ car: readCar }),
    offer: record({ reference_number: text, bid_amount: number }),
    crm_lead: readReferenced,
    crm_payments: listOf(readReferenced),
    bidder: record({ name: text, phone: text, email: text }),
    booking_expenses: listOf(readBookingExpense),
    receiver_address: text,
    /** The drop-off point; empty for a pick-up. */
    latitude: text,
    longitude: text,
    payment_proof: readAttachment,
    payment_proofs: listOf(readAttachment),
    documents: listOf(readAttachment),
  },
  'id',
);
export type Booking = Read<typeof readBooking>;

export const readCrmPayment = record(
  {
    id: wholeNumber,
    uuid: text,
    reference_number: text,
    amount: number,
    transaction_date: text,
    status: readStatus,
    inventory: readInventory,
  },
  'id',
);
export type CrmPayment = Read<typeof readCrmPayment>;
