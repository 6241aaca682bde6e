/*
 * Lists a bidder's payments and shows a receipt for each. Both routes start from the paid bookings
 * of the auction house; nothing about a payment is stored apart from them. The list gives each
 * payment a uuid derived from the booking's id, and the receipt page finds its booking by deriving
 * the same uuid again.
 */
import { createHash } from 'node:crypto';
import { makeNameOf, picturesOf, titleOf, trimOf } from '../auctions/cars';
import type { Booking } from '../auctions/types';
import { isPaid } from '../bookings/records';
import { refuse } from '../http/answer';
import { route } from '../http/route';
import { html, page } from '../pages/html';
import type { World } from '../world';
import { DAY, displayDate, gulfTime } from '../world/dates';
import { bidderOf, phoneOf } from './auction';
import { pageOf } from './backOffice';

const PAGE_SIZE = 10;

const paidBookings = ({ house }: World) => house.bookings.filter(isPaid);

/** Verifying a payment takes a day. */
const paidAt = ({ createdAt }: Booking) => createdAt + DAY;

/** A receipt's page asks for no session: its address is the key. */
const uuidOf = ({ id }: Booking) =>
  createHash('md5')
    .update(`receipt ${id}`)
    .digest('hex')
    .replace(/(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');

/**
 * The picture's path is put behind the request's origin, so that the client gets a full address.
 */
function paymentRecord(booking: Booking, origin: string) {
  const { id, amount, inventoryId, car } = booking;
  return {
    id,
    uuid: uuidOf(booking),
    reference_number: `PAY-${id}`,
    amount,
    transaction_date: gulfTime(paidAt(booking)),
    status: { slug: 'verified', name: 'Verified' },
    inventory: {
      reference_number: `CAR-${inventoryId}`,
      inventoriable: {
        model_year: car.year,
        make: { select_value: makeNameOf(car.make) },
        model: { select_value: car.model.name },
        variant: { select_value: trimOf(car) },
        main_picture: { original: origin + picturesOf(car)[0] },
      },
    },
  };
}

/**
 * The English format groups thousands: 12500 is shown as AED 12,500.
 */
const line = (name: string, amount: number) =>
  html`<tr>
    <td>${name}</td>
    <td align="right">AED ${amount.toLocaleString('en')}</td>
  </tr>`;

/**
 * The rows are the car at the offered amount, then each expense. The total is the booking's own
 * amount, not a sum made here, so the rows must agree with it.
 */
const receiptPage = (booking: Booking) =>
  page(
    'en',
    `Receipt PAY-${booking.id}`,
    html`<p>Booking BK-${booking.id}, paid by bank transfer on ${displayDate(paidAt(booking))}</p>
      <table width="100%" cellpadding="6" frame="hsides" rules="groups">
        <tbody>
          ${line(titleOf(booking.car), booking.offer.amount)}
          ${booking.expenses.map(({ name, price }) => line(name, price))}
        </tbody>
        <tfoot style="font-weight: 600">
          ${line('Total', booking.amount)}
        </tfoot>
      </table>`,
  );

export const receiptCalls = [
  route('GET', '/api/crm/crm_payments', (request, world) => {
    const dealer = bidderOf(request, world);
    // The list is filtered by a phone number, which must equal the caller's own. Any other number,
    // or none, gives an empty list and not an error.
    const isOwnPhone = request.query.get('f[crm_lead.client.phone]') === phoneOf(dealer);
    // Newest first. The filters have already made new arrays, so sorting does not disturb the
    // order of the house's bookings.
    const own = paidBookings(world)
      .filter(({ bidderId }) => isOwnPhone && bidderId === dealer.auctionUserId)
      .sort((a, b) => b.createdAt - a.createdAt);
    const { rows, pagination } = pageOf(own, request, PAGE_SIZE);
    return { payments: rows.map(booking => paymentRecord(booking, request.origin)), pagination };
  }),

  route('GET', '/invoices/{uuid}', ({ params }, world) => {
    // The uuid cannot be turned back into an id, so it is computed for one paid booking after
    // another until it fits. The 32 hex digits of the hash are grouped as 8, 4, 4, 4 and 12. A
    // booking that is not paid yet is not found.
    const booking = paidBookings(world).find(each => uuidOf(each) === params.uuid);
    return booking ? receiptPage(booking) : refuse(404, { error: 'No such receipt' });
  }),
];
