/*
 * Makes the bookings that the sandbox starts with. For each bidder it collects the sales that
 * carry a booking id, which means the stories must have been played before, and puts a dozen
 * older, delivered bookings in front of them. Both kinds go through `book`, which picks the
 * expenses and adds receiver and papers.
 */
import { drawAuctionCar } from '../auctions/cars';
import { roundTo } from '../auctions/money';
import { inventoryIdOf } from '../auctions/records';
import type { Auction, AuctionHouse, Booking, BookingStatus, Paper, Sale } from '../auctions/types';
import { DAY, HOUR } from '../world/dates';
import { makeRandom } from '../world/random';
import { expensesOf, LABELS, totalOf } from './fees';

/**
 * The order counts: a bidder's first told booking takes the first state, and those after the third
 * are delivered.
 */
const STATUSES: BookingStatus[] = ['pending-payment', 'in-transfer', 'delivered'];

/** Enough for a second page of delivered cars. */
const EARLIER_BOOKINGS = 12;

/** What a booking takes over from its auction. */
export const dealOf = ({ id, car, expectation }: Auction, sale: Sale) => ({
  bidderId: sale.bidderId,
  car,
  inventoryId: inventoryIdOf(id),
  expectation,
  offer: { id: sale.id, amount: sale.amount },
});

/** The bookings that the stories tell of, one in each state, and earlier ones whose auctions are gone. */
export function seedBookings({ auctions }: AuctionHouse, bidderIds: number[], now: number) {
  // A generator of its own leaves the numbers of `house.random` where they were. The bidders share
  // it, so their order decides which cars they get.
  const random = makeRandom(180);
  return bidderIds.flatMap((bidderId, turn) => {
    const told = [...auctions.values()]
      .flatMap(auction => {
        const { sale } = auction;
        return sale?.bookingId && sale.bidderId === bidderId ? [{ auction, sale, id: sale.bookingId }] : [];
      })
      .map(({ auction, sale, id }, i) =>
        book(
          id,
          STATUSES[i] ?? 'delivered',
          now - (5 + i * 3) * DAY,
          dealOf(auction, sale),
          auction.adminFee,
        ),
      );
    const earlier = Array.from({ length: EARLIER_BOOKINGS }, (_, i) => {
      // The first bidder gets 17901 to 17912, the second 17951 to 17962, all below the told
      // bookings, which start at 18055.
      const id = 17_901 + turn * 50 + i;
      const { car, worth } = drawAuctionCar(random, now);
      const expectation = roundTo(worth, 500);
      const offer = { id: id + 520_000, amount: expectation + 500 };
      const deal = { bidderId, car, inventoryId: id + 40_000, expectation, offer };
      // Runs from 200 days ago to 57 days and 11 hours ago, oldest first.
      return book(id, 'delivered', now - (200 - i * 13) * DAY - i * HOUR, deal, 1050);
    });
    return [...earlier, ...told];
  });
}

const paper = (id: number, name: string, labelId: number | null = null): Paper => ({
  id,
  fileName: `${name}.svg`,
  type: 'image/svg+xml',
  labelId,
  path: `/papers/${name}.svg`,
});

/** Odd ids are delivered to a pin, even ones picked up. */
function book(
  id: number,
  status: BookingStatus,
  createdAt: number,
  deal: ReturnType<typeof dealOf>,
  adminFee: number,
): Booking {
  const isDelivered = id % 2 === 1;
  const { yard } = deal.car;
  // Both choices hold the two fixed fees and one way of delivery, as `feeRefusal` demands. 7010 is
  // Dubai, which matches the address below.
  const chosen = isDelivered ? [7001, 7002, 7003, 7010] : [7001, 7002, 7020];
  const expenses = expensesOf(deal.car, adminFee).filter(each => chosen.includes(each.id));
  // Paper ids come from the booking's: 18055 has its proof under 180550 and its identity cards
  // under 180551 and 180552, so bookings never share one.
  return {
    id,
    status,
    createdAt,
    ...deal,
    amount: totalOf(deal.offer.amount, expenses),
    expenses,
    receiver: {
      name: 'Omar Haddad',
      email: 'omar.haddad@sandbox.example',
      phone: '00971501234567',
      address: isDelivered
        ? 'Street 12, Al Barsha, Dubai, United Arab Emirates'
        : `${yard.city}, ${yard.address}`,
    },
    point: isDelivered ? { latitude: 25.1124, longitude: 55.1996 } : null,
    proofs: [paper(id * 10, 'bank-transfer')],
    documents: LABELS.map((label, i) => paper(id * 10 + 1 + i, label.slug, label.id)),
  };
}
