/*
 * Runs the listing slice and its thunks in a real store against a fake marketplace whose answers
 * are given by hand. A test that expects a request dispatches the thunk, answers, and only then
 * awaits the thunk, since awaiting first would wait for an answer that nobody gives. Requests are
 * checked by their number and address, results by the state they leave behind.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { pagingAtStart } from '@sellvane/platform/lists/paging';
import { accountSwitched } from '#/core/state/session';
import { renewSessionMark } from '#/core/storage';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { initialFilters } from './filters';
import type { Listing } from './listing';
import {
  listingState,
  patchListings,
  resetListingsState,
  setCurrentListing,
  setSearchState,
  updateListing,
  updateListingSpecificProperties,
} from './listingState';
import {
  fetchListingDetailsData,
  fetchListingsData,
  fetchMoreListingsData,
  fetchRefreshListingsData,
  listingsChanged,
} from './thunks';

const BLACK = 'https://dubai.example.com/dealer/v2/listing/?search_string=black';
const WHITE = 'https://dubai.example.com/dealer/v2/listing/?search_string=white';

/**
 * `legacy_id` is the position within one call, so rows of different pages share the numbers 0 to
 * 9, and a patch by legacy id reaches a row in each loaded page.
 */
const rows = (...ids: string[]) => ids.map((id, index) => ({ id, legacy_id: index }) as Listing);
/** A full page that begins with this car. */
const page = (first: string, next = '', total_count = 99) => ({
  listings: rows(first, ...Array.from({ length: 9 }, (_, index) => `${first} ${index}`)),
  _meta: { next, total_count },
});

async function start() {
  await signInDealer();
  const { calls } = fakeMarketplace();
  const store = configureStore({ reducer: combineReducers({ listingState }) });
  const state = () => store.getState().listingState;
  let answered = 0;
  return {
    ...store,
    state,
    calls,
    // Filler rows such as `a 0` have a space in their id and are left out, so the result names the
    // loaded pages by their first cars.
    ids: () => state().allListings.flatMap(({ id }) => (id.includes(' ') ? [] : [id])),
    /** Answers the oldest open request once it has left: the client sends one after the other. */
    async answer(status: number, body: object | string) {
      // Lets timers and promises run until the request exists. If a thunk sends nothing, the loop
      // does not end and the test runs into its time limit.
      while (calls.length <= answered) await new Promise(resolve => setTimeout(resolve));
      calls[answered++]!.answer(status, body);
    },
  };
}

async function showing(url: string, answer: object) {
  const app = await start();
  const settled = app.dispatch(fetchListingsData(url));
  await app.answer(200, answer);
  await settled;
  return app;
}

test('asks for the page on show only once, and again after a next page', async () => {
  const app = await showing(BLACK, page('a', `${BLACK}&offset=10`));
  await app.dispatch(fetchListingsData(BLACK));
  expect(app.calls).toHaveLength(1);

  const more = app.dispatch(fetchMoreListingsData());
  await app.answer(200, page('b'));
  await more;
  expect(app.ids()).toEqual(['a', 'b']);
  // Loading a next page has emptied `currentUrl`, so the same address goes out again, and its rows
  // replace both pages.
  const again = app.dispatch(fetchListingsData(BLACK));
  await app.answer(200, page('c'));
  await again;
  expect(app.ids()).toEqual(['c']);
});

test('nothing of the former account arrives after a switch', async () => {
  const app = await showing(BLACK, page('theirs'));
  const settled = app.dispatch(fetchRefreshListingsData());
  renewSessionMark();
  app.dispatch(accountSwitched());
  await settled;
  expect(app.calls).toHaveLength(1);
  expect(app.state()).toMatchObject({
    allListings: [],
    currentUrl: '',
    paging: { isLoading: true, error: null },
  });
});

// One row is less than `PAGE_SIZE`, so `fetchListingsPage` drops the `next` address although the
// answer names one, and nothing is left to ask for.
test('a page that is not full is the last one', async () => {
  const app = await showing(WHITE, { listings: rows('a'), _meta: { next: `${WHITE}&offset=10` } });
  await app.dispatch(fetchMoreListingsData());
  expect(app.calls).toHaveLength(1);
});

// Deleting leaves nine rows of ten; the other two changes keep the rows and raise
// `paging.changedRows` by one. Going on at offset 10 could then skip a car that has moved up to
// the tenth place.
test.each([
  ['deleted', updateListing({ operation: 'deleted', listing: { id: 'a' } })],
  ['paused', patchListings({ legacyIds: [0], patch: { status: 'paused' } })],
  ['booked', updateListingSpecificProperties({ listing_id: 'a', properties: { is_cotd_booked: true } })],
])('a %s car may pull the next one onto a page that was loaded: it is asked for again', async (_, change) => {
  const app = await showing(BLACK, page('a', `${BLACK}&offset=10`));
  app.dispatch(change);
  void app.dispatch(fetchMoreListingsData());
  await app.answer(200, page('b'));
  const [first, second] = app.calls.map(({ path }) => path);
  expect(second).toBe(first);
});

// Four pages make 40 rows, and the patch names 20 legacy ids. With `updated_desc` and no filters
// `countChanged` adds 1, and 40 - 1 = 39 lies in the page at offset 30. With `updated_asc` it adds
// 20, and 40 - 20 = 20 is where the page at offset 20 begins.
test.each([
  ['goes on at its end', 'updated_desc', 'offset=30'],
  ['goes back for those that have moved up, oldest first', 'updated_asc', 'offset=20'],
])('after a purchase for all of many cars, a list without filters %s', async (_, key, expected) => {
  const addressOf = (number: number) => `${BLACK}&offset=${number}0`;
  const app = await showing(BLACK, page('a', addressOf(1)));
  for (const [number, car] of ['b', 'c', 'd'].entries()) {
    const settled = app.dispatch(fetchMoreListingsData());
    await app.answer(200, page(car, addressOf(number + 2)));
    await settled;
  }
  app.dispatch(setSearchState({ ...initialFilters, sortOption: { text: '', key } }));
  const everything = Array.from({ length: 10 }, (_, id) => id);
  // Passing the ten numbers twice makes the count 20, since `countChanged` gets the length of
  // `legacyIds` and not the number of rows that match.
  app.dispatch(patchListings({ legacyIds: [...everything, ...everything], patch: { is_premium: true } }));
  void app.dispatch(fetchMoreListingsData());
  await app.answer(200, page('e'));
  expect(app.calls.at(-1)!.path).toMatch(new RegExp(`${expected}$`));
});

// The first `next` contains `&rating=`, so the total of 12 is held back and the count stays at its
// starting 0. The empty `next` of the second page lets the 12 through.
test('a rating filter keeps the count of the whole until its last page', async () => {
  const app = await showing(BLACK, page('a', `${BLACK}&rating=is_low_performing&offset=10`, 12));
  expect(app.state().paging.totalCount).toBe(0);
  const settled = app.dispatch(fetchMoreListingsData());
  await app.answer(200, page('b', '', 12));
  await settled;
  expect(app.state().paging.totalCount).toBe(12);
});

// The first text is recognised by status 404 together with a detail, the second by its wording.
// Both are stored as `Not found`, but only the first finds a row to remove, so the count goes from
// 99 to 98 and stays there.
test('a listing that was deleted elsewhere leaves the list once, and is told from a failed request', async () => {
  const app = await showing(BLACK, page('gone'));
  for (const detail of ['غير موجود.', 'Not found']) {
    const gone = app.dispatch(fetchListingDetailsData({ id: 'gone' }));
    await app.answer(404, { detail });
    await gone;
  }
  expect(app.state()).toMatchObject({ currentListing: { detail: 'Not found' }, detailsPageError: null });
  expect(app.ids()).toEqual([]);
  expect(app.state().paging.totalCount).toBe(98);
  // Neither answer proves that the listing is gone: the first has a detail but the wrong status
  // and wording, the second has the status but no detail.
  for (const [status, body] of [
    [500, { detail: 'Server error' }],
    [404, '<html>'],
  ] as const) {
    const failed = app.dispatch(fetchListingDetailsData({ id: 'a' }));
    await app.answer(status, body);
    await failed;
    expect(app.state().detailsPageError).toMatchObject({ kind: 'trouble' });
  }
});

test('what the page of a listing has found shows in its row at once', async () => {
  const app = await showing(BLACK, page('edited'));
  // The loaded record has no `isSelected`, and merging it into the row, instead of replacing the
  // row, is what keeps this mark.
  app.dispatch(updateListing({ operation: 'selection', index: 0, listing: { isSelected: true } }));
  const opened = app.dispatch(fetchListingDetailsData({ id: 'edited' }));
  await app.answer(200, { id: 'edited', legacy_id: 0, price: 99_900 });
  await opened;
  expect(app.state().allListings[0]).toMatchObject({ price: 99_900, isSelected: true });
});

test('changes reach the row and the open listing', async () => {
  const { dispatch, state } = await start();
  const [first, second] = rows('a', 'b') as [Listing, Listing];
  dispatch(
    listingsChanged({
      rows: [first, { ...second, cotd_booked_slots: ['2026-01-01'] }],
      paging: pagingAtStart,
    }),
  );
  dispatch(setCurrentListing({ ...second, cotd_booked_slots: ['2026-01-01'] }));

  dispatch(updateListing({ operation: 'selection', index: 0, listing: { isSelected: true } }));
  dispatch(updateListing({ operation: 'updated', listing: { id: 'b', status: 'paused' } }));
  dispatch(
    updateListingSpecificProperties({
      listing_id: 'b',
      properties: { is_cotd_booked: true, cotd_booked_slots: ['2026-01-02', '2026-01-03'] },
    }),
  );
  // The row and the open listing are separate objects, so each change has to be written to both.
  // Days already booked stay in front and new ones are appended.
  const booked = {
    ...second,
    status: 'paused',
    is_cotd_booked: true,
    cotd_booked_slots: ['2026-01-01', '2026-01-02', '2026-01-03'],
  };
  expect(state().allListings).toEqual([{ ...first, isSelected: true }, booked]);
  expect(state().currentListing).toEqual(booked);

  dispatch(resetListingsState());
  expect(state()).toMatchObject({ allListings: [], filtersLoading: true });
});
