import { listOf, record } from '@sellvane/platform/readers';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { GET, POST, requireNetwork } from '../Client/performRequest';
import { quietly } from '../Client/quietly';
import {
  type Booking,
  readBooking,
  readCrmPayment,
  readDocumentLabel,
  readWonOffer,
} from '../Records/Booking';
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

export const addNewBooking = (body: { booking: BookingRequest }) =>
  callBackOffice(POST, at`api/auction/bookings`, readMessage, body);

/** Nobody else can book the car, so it may take its time. */
const PATIENCE = 20_000;

/** What holds of a booking: the address may be that of an earlier try. */
export type Booked = Pick<Booking, 'receiver_address'>;

/**
 * Books a car that was won in an auction. Resolves with the booking that holds. A colleague's is another one, and has other
 * papers. After a failure the back office may still be at work: `onLate` hears when it has booked the car after all.
 */
export const bookCar = (booking: BookingRequest, auctionId = 0, onLate?: (booked: Booked) => void) =>
  sendOrFind(
    async (): Promise<Booked> => {
      // An alert that nobody has closed yet is no request under way.
      await requireNetwork();
      const answer = addNewBooking({ booking });
      const giveUp = () => {
        answer.then(
          () => onLate?.(booking),
          () => {},
        );
        return new RequestError('timeout');
      };
      await withTimeLimit(answer, PATIENCE, giveUp);
      return booking;
    },
    () =>
      quietly(async () => {
        const bookingId = (await getAuctionDetails(auctionId)).won_offer?.booking?.id;
        const found = bookingId !== undefined && (await getBookingDetails(bookingId));
        if (!found) return false;
        const papers = [...(found.documents ?? []), ...(found.payment_proofs ?? [])].map(({ id }) => id);
        const ownPapers = [...booking.document_ids, ...booking.payment_proof_ids];
        return ownPapers.every(id => papers.includes(id)) && found;
      }),
  );

/** The receipts of verified booking payments. */
export const getInvoices = (phone: string, page?: number) =>
  getPage(
    at`api/crm/crm_payments?f[crm_lead.client.phone]=${phone}&f[crm_payment_type.slug]=auction-car-bookinginvoice&f[status.slug]=verified` +
      andPage(page),
    'payments',
    readCrmPayment,
    page,
  );
