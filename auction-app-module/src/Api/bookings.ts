import { GET, POST } from '../Client/performRequest';
import { readBooking, readCrmPayment, readDocumentLabel, readWonOffer } from '../Records/Booking';
import { listOf, record } from '../Records/readers';
import { changeKind, type ForCar } from '../Requests/changes';
import { getAuctionDetails } from './auctions';
import { andPage, at, callBackOffice, field, getPage, readMessage } from './callBackOffice';

export const getCarBookingDetails = (wonOfferId: number) =>
  callBackOffice(
    GET,
    at`api/auction/offers/${wonOfferId}`,
    record({ offer: readWonOffer, labels: listOf(readDocumentLabel) }, 'offer'),
  );

export const getBookingListing = (page: number, user: { id: number }, status: string) =>
  getPage(
    at`api/auction/bookings?page=${page}&f[bidder.id]=${user.id}&f[status.slug]=${status}`,
    'bookings',
    readBooking,
    page,
  );

export const getBookingDetails = (bookingId: number) =>
  callBackOffice(GET, at`api/auction/bookings/${bookingId}`, field('booking', readBooking));

export interface BookingRequest {
  receiver_name: string;
  receiver_email: string;
  receiver_phone: string;
  receiver_address: string;
  /** Empty without a pin. */
  latitude: number | '';
  longitude: number | '';
  offer_id: number;
  amount: number;
  inventory_id?: number;
  payment_proof_ids: number[];
  document_ids: number[];
  booking_expense_ids: number[];
}

interface BookedCar extends ForCar {
  /** Only one's own booking holds the papers that were uploaded for it. */
  paperIds: number[];
  address: string;
}

/**
 * Named by the auction in which the car was won. A colleague may have booked the same car, for another address.
 */
export const bookingCar = changeKind<BookedCar, { id: number; paperIds: number[] }, void>({
  name: 'booking',
  async look(auctionId) {
    const bookingId = (await getAuctionDetails(Number(auctionId))).won_offer?.booking?.id;
    if (bookingId === undefined) return [];
    const { documents = [], payment_proofs = [] } = await getBookingDetails(bookingId);
    return [{ id: bookingId, paperIds: [...documents, ...payment_proofs].map(({ id }) => id!) }];
  },
  isAsChosen: (booking, { paperIds }) => paperIds.every(id => booking.paperIds.includes(id)),
  // A second try with another address has the same papers, and would be taken for the one that was booked.
  isSlow: true,
});

export const addNewBooking = (body: { booking: BookingRequest }) =>
  callBackOffice(POST, at`api/auction/bookings`, readMessage, body);

/** The receipts of verified booking payments. */
export const getInvoices = (phone: string, page?: number) =>
  getPage(
    at`api/crm/crm_payments?f[crm_lead.client.phone]=${phone}&f[crm_payment_type.slug]=auction-car-bookinginvoice&f[status.slug]=verified` +
      andPage(page),
    'payments',
    readCrmPayment,
    page,
  );
