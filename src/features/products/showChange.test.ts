import { RequestError } from '@sellvane/platform/requests/RequestError';
import { renewSessionMark } from '#/core/storage';
import { type Listing, patchListings, setCurrentListing } from '#/features/listings';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { createStore } from '#test/renderWithProviders';
import { showAfterFailure, showChange } from './showChange';

const nothing = () => {};

beforeEach(async () => {
  jest.useFakeTimers();
  await signInDealer();
});

test.each([
  ['was refused', 'refused', nothing, 1],
  ['has got no answer', 'cut', nothing, 2],
  ['has got no answer, and whose session has ended since', 'cut', renewSessionMark, 1],
] as const)('loads of the listing after a change that %s', async (_, kind, meanwhile, loads) => {
  const { paths } = fakeMarketplace();
  createStore().dispatch(showAfterFailure(new RequestError(kind), ['car-1']));
  await jest.advanceTimersByTimeAsync(30_000);
  meanwhile();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(paths().filter(path => path.includes('car-1'))).toHaveLength(loads);
});

test('a paused car does not stand as live where the back end still tells so; a minute after the last change it is asked once more', async () => {
  let record: Listing = { id: 'car-1', legacy_id: 1, status: 'live' };
  const { dispatch, getState } = createStore();
  const { paths } = fakeMarketplace({
    '/dealer/v2/listing/car-1/details/': call => call.answer(200, record),
  });
  const loads = () => paths().filter(path => path.includes('car-1')).length;
  dispatch(setCurrentListing(record));
  dispatch(showChange(['car-1']));
  dispatch(patchListings({ legacyIds: [1], patch: { status: 'paused' } }));

  await jest.advanceTimersByTimeAsync(50_000);
  expect(loads()).toBe(1);
  expect(getState().listingState.currentListing).toMatchObject({ status: 'paused' });
  dispatch(showChange());
  record = { ...record, status: 'paused', expires_on: '1 Apr 2026' };
  await jest.advanceTimersByTimeAsync(50_000);
  expect(loads()).toBe(1);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(loads()).toBe(2);
  expect(getState().listingState.currentListing).toEqual(record);
});
