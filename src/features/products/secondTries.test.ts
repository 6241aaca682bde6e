import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act } from '@testing-library/react-native';
import type { Listing } from '#/features/listings';
import { type FakeCall, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { BookingRefusal, submitBookingSlot } from './cotd/cotdApi';
import { bookingDays, changeListings } from './listingChanges';
import { useListingChanges } from './useListingChanges';

const car = (legacy_id: number) => ({ id: `car-${legacy_id}`, legacy_id, status: 'live' }) as Listing;
const cars = [1, 2, 3].map(car);

/** A back end that shows the records as they are by then. */
async function setUp(recordOf: (id: number) => object, book = (_: FakeCall) => {}) {
  await signInDealer();
  const reply = (call: FakeCall) => {
    const id = /car-(\d)\/details/.exec(call.path)?.[1];
    if (id) call.answer(200, { ...car(Number(id)), ...recordOf(Number(id)) });
    else if (call.method === 'POST') book(call);
    else call.answer(500, {});
  };
  fakeMarketplace(new Proxy({}, { get: () => reply }));
}

test('what was bought at the first try is not told as bought for all that were chosen at the second', async () => {
  const refreshed = new Set<number>();
  let isLineDown = false;
  await setUp(id => {
    if (isLineDown) throw new Error('unreachable');
    return { refreshed_at: refreshed.has(id) ? 'Tuesday' : 'Monday' };
  });
  const { result } = renderHookWithProviders(useListingChanges);
  const refresh = (listings: Listing[], send: () => Promise<never>) =>
    result.current.boost('refresh', listings, {}, send, () => {});
  const lost = refresh(cars.slice(0, 1), async () => {
    isLineDown = true;
    refreshed.add(1);
    throw new RequestError('cut');
  });
  await expect(lost).rejects.toThrow();
  isLineDown = false;
  const send = jest.fn();
  expect(await act(() => refresh(cars, send))).toMatchObject({ message: expect.stringContaining('2/3') });
  expect(send).not.toHaveBeenCalled();
});

test.each([true, false])('a day that is refused as taken may be one’s own: %s', async isOwn => {
  let isSent = false;
  await setUp(
    () => ({ cotd_booked_slots: isSent && isOwn ? ['2026-03-11'] : [] }),
    call => {
      isSent = true;
      const result = [{ booking_date: '2026-03-11', error: 'product_already_applied' }];
      call.answer(200, { partial_failures: true, result });
    },
  );
  const { store } = renderHookWithProviders(() => null);
  const days = ['2026-03-11'];
  const booking = store.dispatch(
    changeListings(bookingDays, cars.slice(0, 1), { days }, () => submitBookingSlot('car-1', days)),
  );
  if (isOwn) expect((await booking).result).toEqual({ kind: 'booked' });
  else await expect(booking).rejects.toBeInstanceOf(BookingRefusal);
});
