import { entriesWith } from '@sellvane/platform/requests/received';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import {
  COTD_BOOK_SLOT_API_URL,
  COTD_BOOKING_SLOTS_API_URL,
  COTD_CAN_BE_COTD_API_URL,
} from '#/core/addresses';
import { answerWith, bodyOfRefusal, failureOf, isFilled, read, send } from '#/core/client';

/** Whether a day is free for the listing. */
export async function getCanBeCOTD(id: string, signal: AbortSignal) {
  const answer = await read<{ can_be_cotd: boolean }>(COTD_CAN_BE_COTD_API_URL(id), signal);
  return answerWith(answer).can_be_cotd ?? false;
}

/** By calendar day: "2026-03-11". */
export type BookingSlots = Record<string, { booked?: boolean } | undefined>;

export async function fetchBookingSlots(id: string, signal: AbortSignal): Promise<BookingSlots> {
  const answer = await read<{ slots: BookingSlots }>(COTD_BOOKING_SLOTS_API_URL(id), signal);
  return answerWith(answer, 'slots').slots;
}

/** The back end says these somewhere in its answer, in no fixed field. */
const cotd_errors = {
  NO_CREDITS: 'Not enough cotd credit',
  ALREADY_BOOKED_BY_SAME_AGENT: 'product_already_applied',
};
const says = (part: unknown, marker: string) => JSON.stringify(part ?? '').includes(marker);

interface BookingAnswer {
  success: boolean;
  partial_failures: unknown;
  result: { booking_date: string }[];
}

export type Booking =
  /** Some days may have been booked before the credits were spent. */
  | { kind: 'booked' | 'outOfCredits' }
  /** The other days were booked. */
  | { kind: 'partlyTaken'; takenDays: string[]; isBySameAgency: boolean };

/** Not all days were booked, or all of them were a moment ago: browsers repeat a request whose connection breaks. */
export class BookingRefusal extends RequestError {
  constructor(readonly booking: Booking) {
    super('refused', booking.kind);
  }
}

export async function submitBookingSlot(id: string, dates: string[]): Promise<Booking> {
  const body = { booking_dates: JSON.stringify({ dates }) };
  const answer = await send<BookingAnswer>(COTD_BOOK_SLOT_API_URL(id), body).catch((failure: unknown) => {
    // It may speak of errors, and have booked some of the days.
    const refusal = bodyOfRefusal(failure) as BookingAnswer;
    if (!isFilled(refusal.partial_failures) && !says(refusal, cotd_errors.NO_CREDITS)) throw failure;
    return refusal;
  });
  if (answer.success !== true) throw failureOf(answer);
  if (says(answer, cotd_errors.NO_CREDITS)) throw new BookingRefusal({ kind: 'outOfCredits' });
  if (!isFilled(answer.partial_failures)) return { kind: 'booked' };

  const takenDays = entriesWith(answer.result, 'booking_date').map(({ booking_date }) => booking_date);
  const isBySameAgency = says(answer.result, cotd_errors.ALREADY_BOOKED_BY_SAME_AGENT);
  const booking = { kind: 'partlyTaken', takenDays, isBySameAgency } as const;
  if (dates.every(day => takenDays.includes(day))) throw new BookingRefusal(booking);
  return booking;
}
