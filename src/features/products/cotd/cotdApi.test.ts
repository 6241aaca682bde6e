/*
 * Checks how submitBookingSlot sorts answers by their body alone, since they all come with status
 * 200: two days are asked for, and the outcome is booked, partly taken, out of credits or refused.
 */
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { submitBookingSlot } from './cotdApi';

const [MONDAY, TUESDAY] = ['2026-03-09', '2026-03-10'];
const NO_CREDITS = 'Not enough cotd credit';
/**
 * Names one day of the two, so the other counts as booked and the call resolves. With both days
 * named it would throw.
 */
const failing = (day: string, error: string) => ({
  success: true,
  partial_failures: true,
  result: [{ booking_date: day, error }],
});

test.each([
  ['booked', { success: true, result: [] }],
  ['booked', { success: true, errors: [], partial_failures: [], result: [] }],
  ['refused', { message: 'Booking is closed at the moment' }],
  ['refused', { success: false, errors: [NO_CREDITS] }],
  ['outOfCredits', { success: true, errors: [NO_CREDITS] }],
  ['outOfCredits', failing(MONDAY, NO_CREDITS)],
  ['partlyTaken', failing(MONDAY, 'product_already_applied')],
  ['partlyTaken', { ...failing(MONDAY, 'product_already_applied'), errors: ['1 of 2 failed'] }],
  ['refused', { success: true, errors: ['cannot_apply_product'] }],
])('days are %s after %j', async (outcome, answer) => {
  await signInDealer();
  fakeMarketplace({ '/dealer/v1/listing/car-1/book-cotd-slot/': call => call.answer(200, answer) });
  // A BookingRefusal carries its outcome in booking; other failures are matched by their own kind.
  const booking = submitBookingSlot('car-1', [MONDAY, TUESDAY]).catch(failure => failure.booking ?? failure);
  expect(await booking).toMatchObject({ kind: outcome });
});
