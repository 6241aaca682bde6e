/*
 * Runs the thunks against a fake marketplace with fake timers, to pin down when listings are
 * loaded again after a change. The first test counts the requests for one car after a failure; the
 * second follows the status in the store while the back end lags behind.
 */
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { renewSessionMark } from '#/core/storage';
import { type Listing, reloadListings, setCurrentListing } from '#/features/listings';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { createStore } from '#test/renderWithProviders';
import { showAfterFailure, showChange } from './showChange';

const nothing = () => {};

beforeEach(async () => {
  jest.useFakeTimers();
  await signInDealer();
});

// The last column counts requests for car-1: one made at once, and a second only if the request
// got no answer and the session is still the same.
test.each([
  ['was refused', 'refused', nothing, 1],
  ['has got no answer', 'cut', nothing, 2],
  ['has got no answer, and whose session has ended since', 'cut', renewSessionMark, 1],
] as const)('loads of the listing after a change that %s', async (_, kind, meanwhile, loads) => {
  const { paths } = fakeMarketplace();
  createStore().dispatch(showAfterFailure(new RequestError(kind), ['car-1']));
  await jest.advanceTimersByTimeAsync(30_000);
  // The session changes between the first load and the delayed one. lookAgain compares the marks
  // when its timer fires, so the second load is dropped.
  meanwhile();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(paths().filter(path => path.includes('car-1'))).toHaveLength(loads);
});

test('a paused car stays paused where the back end still tells that it is live, and is asked for once more', async () => {
  // The route reads this variable at each call, so assigning it later changes what the back end
  // tells.
  let record: Listing = { id: 'car-1', legacy_id: 1, status: 'live' };
  fakeMarketplace({ '/dealer/v2/listing/car-1/details/': call => call.answer(200, record) });
  const { dispatch, getState } = createStore();
  dispatch(setCurrentListing({ ...record, status: 'paused' }));
  dispatch(showChange(['car-1']));
  // The status passed along is the one expected, so an answer that still says 'live' must not
  // replace 'paused' in the store.
  void dispatch(reloadListings(['car-1'], 'paused'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(getState().listingState.currentListing).toMatchObject({ status: 'paused' });

  // From here the record agrees with the change. The delayed look of showChange must bring in all
  // of it, the new expiry date included.
  record = { ...record, status: 'paused', expires_on: '1 Apr 2026' };
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getState().listingState.currentListing).toEqual(record);
});
