import type { ParamsOf } from '#/core/routes';
import { DefaultListingScreenParams } from '#/core/vocabulary';
import { initialFilters, setSearchState } from '#/features/listings';
import { createStore, renderHookWithProviders } from '#test/renderWithProviders';
import { useListingSetSearchState } from './useListingSetSearchState';

async function arriveWith(params: ParamsOf<'ListingsScreen'>) {
  const store = createStore();
  const status = { key: 'paused', text: 'Inactive' };
  store.dispatch(setSearchState({ ...initialFilters, status, searchText: 'patrol' }));
  renderHookWithProviders(() => useListingSetSearchState(params), { store });
  return store.getState();
}

test('parameters take the place of every filter but the search', async () => {
  const selectedMakes = [{ key: '9', text: 'Nissan' }];
  const { listingState: list, toastState: toast } = await arriveWith({ selectedMakes, notificationId: 'x1' });
  expect(list.filters).toMatchObject({
    makes: selectedMakes,
    status: { key: 'all', text: 'All' },
    sortOption: { key: 'updated_desc', text: 'Newest to oldest' },
    searchText: 'patrol',
    notificationId: 'x1',
  });
  expect(list.filtersCount).toBe(1);
  expect(toast.showToast).toBe(false);
});

test('whoever comes from elsewhere finds no old search', async () => {
  const { listingState: list } = await arriveWith(DefaultListingScreenParams());
  expect(list.filters.searchText).toBe('');
});

test('without parameters the filters stay', async () => {
  const { listingState: list } = await arriveWith(undefined);
  expect(list.filters.status.key).toBe('paused');
});

test('whoever comes from editing is told that it worked', async () => {
  const { toastState: toast } = await arriveWith({ listingsUpdated: true });
  expect(toast).toMatchObject({ showToast: true, toastMsg: 'Your changes have been updated' });
});

test.each([
  ['7b1f0c7e-4d0e', true],
  ['../../v1/remove-account/#', false],
])('a link to the listing "%s" opens it: %s', async (listingUuid, isShown) => {
  const { detailModalState: modal } = await arriveWith({ listingUuid });
  expect([modal.showModal, modal.childrenProps]).toEqual([
    isShown,
    isShown ? { listing_uuid: listingUuid } : null,
  ]);
});
