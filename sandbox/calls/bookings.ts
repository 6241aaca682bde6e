/*
 * Takes a won auction on to its booking: the offer with its fees, the booking itself, and the
 * dealer's bookings afterwards. `wonOfferOf` guards both the offer and the booking, so only the
 * winner of a final sale gets through. `takeBooking` makes all its checks before it changes
 * anything, then links booking and sale and publishes the auction. The drawn papers at the end are
 * the one route here that asks for no session.
 */
import { publish } from '../auctions/nodes';
import { wonOfferRecord } from '../auctions/records';
import type { Booking, Paper } from '../auctions/types';
import { drawPaper } from '../bookings/drawPaper';
import { expensesOf, feeRefusal, LABELS } from '../bookings/fees';
import { bookingRecord, expenseRecord } from '../bookings/records';
import { dealOf } from '../bookings/seed';
import { svgAnswer } from '../http/answer';
import { type CallRequest, listOf, textOf } from '../http/request';
import { route } from '../http/route';
import { withOrigin } from '../http/withOrigin';
import type { World } from '../world';
import { bidderOf } from './auction';
import { fail, obey, pageOf, wrapped } from './backOffice';

const PAGE_SIZE = 10;

/** What the caller has won under this offer id. Ends the call when that is nothing. */
function wonOfferOf(request: CallRequest, world: World, offerId: unknown) {
  const bidderId = bidderOf(request, world).auctionUserId;
  for (const auction of world.house.auctions.values()) {
    const { sale } = auction;
    // An auction without a sale drops out at the first comparison, since undefined equals no
    // number. Someone else's sale and one that is not final yet are treated like an unknown id.
    if (sale?.id === Number(offerId) && sale.bidderId === bidderId && sale.isFinal) {
      return { auction, sale, expenses: expensesOf(auction.car, auction.adminFee) };
    }
  }
  throw fail(404, 'This offer was not found');
}

/** Ends the call when the bytes of one of them never reached the storage. */
const papersOf = ({ uploads }: World, ids: unknown) =>
  listOf(ids).map((sent): Paper => {
    const id = Number(sent);
    const upload = uploads.get(id);
    // An upload can be registered before its file arrives, so finding the entry is not enough. An
    // unknown id ends the call as well.
    if (!upload?.file) throw fail(422, 'An attachment was not uploaded');
    const { fileName, labelId, file } = upload;
    return { id, fileName, labelId, type: file.type, path: `/storage/${id}` };
  });

function takeBooking(request: CallRequest, world: World) {
  const sent = wrapped(request, 'booking');
  const { auction, sale, expenses } = wonOfferOf(request, world, sent.offer_id);
  // One sale takes one booking. `bookingId` is set further down with no `await` in between, so two
  // requests cannot both get past this line.
  if (sale.bookingId) return fail(422, 'This car is already booked');
  const ids = listOf(sent.booking_expense_ids);
  // The chosen fees and the sent total are checked together against the price of the sale, before
  // the total is stored as the booking's amount.
  obey(feeRefusal(expenses, ids, sale.amount, sent.amount));

  const receiver = {
    name: textOf(sent.receiver_name),
    email: textOf(sent.receiver_email),
    phone: textOf(sent.receiver_phone),
    address: textOf(sent.receiver_address),
  };
  // One empty field is enough to stop the booking.
  if (Object.values(receiver).includes('')) return fail(422, "The receiver's details are incomplete");
  // `papersOf` throws by itself, so a file that was not uploaded is reported before a wrong number
  // of papers.
  const [documents, proofs] = [papersOf(world, sent.document_ids), papersOf(world, sent.payment_proof_ids)];
  // Exactly two documents are accepted, while proofs of payment may be one or more.
  if (documents.length !== 2) return fail(422, 'Both sides of the Emirates ID are needed');
  if (proofs.length === 0) return fail(422, 'A proof of payment is needed');

  const { latitude, longitude } = sent;
  // The id is drawn only after the last refusal, so failed attempts use up no number. Expenses
  // follow the order of the sent ids, and the point is null unless both coordinates are numbers.
  const booking: Booking = {
    id: world.house.nextId.booking++,
    status: 'pending-payment',
    createdAt: Date.now(),
    ...dealOf(auction, sale),
    amount: Number(sent.amount),
    expenses: ids.flatMap(id => expenses.filter(each => each.id === id)),
    receiver,
    point: typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : null,
    proofs,
    documents,
  };
  world.house.bookings.push(booking);
  // This link is what makes a second booking of the same sale fail. It is set before publishing so
  // that listeners see the car as booked.
  sale.bookingId = booking.id;
  publish(world.realtime, auction);
  return { success: true, booking: bookingRecord(booking, bidderOf(request, world), request.origin) };
}

export const bookingCalls = [
  route('GET', '/api/auction/offers/{id}', (request, world) => {
    const { auction, sale, expenses } = wonOfferOf(request, world, request.params.id);
    // The fees offered here carry the ids that a booking sends back as `booking_expense_ids`.
    const offer = { ...wonOfferRecord(auction, sale), booking_expenses: expenses.map(expenseRecord) };
    return withOrigin({ offer, labels: LABELS }, request.origin);
  }),

  route('POST', '/api/auction/bookings', takeBooking),

  route('GET', '/api/auction/bookings', (request, world) => {
    const dealer = bidderOf(request, world);
    // A missing or empty filter shows bookings of every status.
    const wanted = request.query.get('f[status.slug]');
    // `filter` returns a new list, so sorting it leaves the house's own order alone.
    const own = world.house.bookings
      .filter(({ bidderId, status }) => bidderId === dealer.auctionUserId && (!wanted || status === wanted))
      .sort((a, b) => b.createdAt - a.createdAt);
    const { rows, pagination } = pageOf(own, request, PAGE_SIZE);
    return { bookings: rows.map(booking => bookingRecord(booking, dealer, request.origin)), pagination };
  }),

  route('GET', '/api/auction/bookings/{id}', (request, world) => {
    const dealer = bidderOf(request, world);
    // Another dealer's booking gets the same 404 as one that does not exist.
    const booking = world.house.bookings.find(
      ({ id, bidderId }) => id === Number(request.params.id) && bidderId === dealer.auctionUserId,
    );
    if (!booking) return fail(404, 'This booking was not found');
    return { booking: bookingRecord(booking, dealer, request.origin) };
  }),

  route('GET', '/papers/{name}.svg', ({ params }) =>
    svgAnswer(drawPaper(params.name.replace(/[^a-z-]/g, ''))),
  ),
];
