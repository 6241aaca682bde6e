import { inTurn } from '@sellvane/platform/requests/inTurn';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act } from '@testing-library/react-native';
import { translate } from '#/core/texts';
import type { Listing } from '#/features/listings';
import { BookingRefusal, submitBookingSlot } from '#/features/products/cotd/cotdApi';
import { useListingChanges } from '#/features/products/useListingChanges';
import { type FakeCall, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { buy, VISIT } from './index';

const car = (legacy_id: number) => ({ id: `car-${legacy_id}`, legacy_id, status: 'live' }) as Listing;
const cars = (count: number) => Array.from({ length: count }, (_, index) => car(index + 1));

/** A back end that answers every call in one way. */
async function setUp(reply: (call: FakeCall) => void) {
  await signInDealer();
  return fakeMarketplace(new Proxy({}, { get: () => reply }));
}

/** Answers with a listing's record as it is by then. Other reads fail. */
const showing = (recordOf: (id: number) => object) => (call: FakeCall) => {
  const id = Number(/car-(\d)\/details/.exec(call.path)?.[1]);
  if (id) call.answer(200, { ...car(id), ...recordOf(id) });
  else call.answer(500, {});
};

const [MONDAY, TUESDAY] = ['2026-03-09T08:00:00', '2026-03-10T08:00:00'];
const lost = () => Promise.reject(new RequestError('cut'));

test('what was bought at the first try is not told as bought for all that were chosen at the second', async () => {
  const refreshed = new Set<number>();
  let isReadable = true;
  const records = showing(id => ({ refreshed_at: refreshed.has(id) ? TUESDAY : MONDAY }));
  await setUp(call => (isReadable ? records(call) : call.answer(400, {})));
  const { result } = renderHookWithProviders(useListingChanges);
  const listings = cars(3).map(listing => ({ ...listing, refreshed_at: MONDAY }));
  const onConfirmed = jest.fn();
  const refresh = (chosen: Listing[], send: () => Promise<never>) =>
    result.current.boost('refresh', chosen, {}, send, onConfirmed);
  const loseAnswer = () => {
    isReadable = false;
    refreshed.add(1);
    return lost();
  };
  await act(() => expect(refresh(listings.slice(0, 1), loseAnswer)).rejects.toThrow());
  isReadable = true;
  const send = jest.fn();
  // Nor are the others told as refused: nobody has tried.
  expect(await act(() => refresh(listings, send))).toMatchObject({
    message: `${translate('first_try_holds')} ${translate('some_left_out')}`,
  });
  expect(onConfirmed).toHaveBeenCalledWith([1]);
  expect(send).not.toHaveBeenCalled();
});

test.each(['2026-03-11', '2026-03-12'])('a day that is refused as taken may be one’s own: %s', async day => {
  const records = showing(() => ({ cotd_booked_slots: ['2026-03-11'] }));
  await setUp(call => {
    if (call.method === 'GET') return records(call);
    call.answer(200, { success: true, partial_failures: true, result: [{ booking_date: day }] });
  });
  const booking = buy('carOfTheDay', { days: [day] }, { 'car-1': '' }, () =>
    submitBookingSlot('car-1', [day]),
  );
  if (day === '2026-03-11') expect(await booking).toMatchObject({ chosen: { days: [day] } });
  else await expect(booking).rejects.toBeInstanceOf(BookingRefusal);
});

test.each([12, 300])('a few of %i listings, read one by one, tell of a purchase for all', async count => {
  const lines = Array.from({ length: 5 }, inTurn);
  const { calls } = await setUp(({ path, answer }) => {
    const id = Number(/car-(\d+)\/details/.exec(path)?.[1]);
    // Five requests at a time, as phones send them, on a slow line.
    void lines[calls.length % 5]!(async () => {
      await new Promise(done => setTimeout(done, 300));
      answer(200, { ...car(id), refreshed_at: TUESDAY });
    });
  });
  const notes = Object.fromEntries(cars(count).map(({ id }) => [id, MONDAY]));
  expect((await buy('refresh', {}, notes, lost)).things).toHaveLength(count);
  expect(calls.length).toBeLessThan(10);
});

test.each([
  ['found behind what colleagues have bought since', TUESDAY, true],
  ['not taken for an earlier visit', MONDAY, false],
])('photographers are %s', async (_, created, isBooked) => {
  const visit = {
    created,
    product_slug: 'onepackage-photography',
    action: 'placed',
    metadata: { count: '2' },
  };
  const refreshes = Array.from({ length: 15 }, () => ({ created: '2026-03-10T09:00:00' }));
  await setUp(({ path, answer }) => {
    if (path.includes('offset')) answer(200, { result: [visit] });
    else answer(200, { result: refreshes, next: `${path}&offset=15` });
  });
  const chosen = { carsCount: { staticCars: '2' }, preferredDateTime: {} };
  const booking = buy('photographers', chosen, { [VISIT]: MONDAY }, lost);
  if (isBooked) expect(await booking).toMatchObject({ things: [VISIT] });
  else await expect(booking).rejects.toMatchObject({ kind: 'cut' });
});
