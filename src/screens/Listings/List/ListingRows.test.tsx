import { pagingAtStart } from '@sellvane/platform/lists/paging';
import { act } from '@testing-library/react-native';
import { type Listing, listingsChanged, updateListing } from '#/features/listings';
import { createStore, renderWithProviders } from '#test/renderWithProviders';
import { ListingRows } from './ListingRows';

// The list measures itself once more a moment after it was drawn.
jest.useFakeTimers();

const mockDrawn: number[] = [];

jest.mock('#/features/listings/cards/MakeModelTrim', () => ({
  MakeModelTrim: ({ listing }: { listing: Listing }) => {
    mockDrawn.push(listing.legacy_id);
    return null;
  },
}));

async function showRows(...ids: number[]) {
  const store = createStore();
  const rows = ids.map(id => ({ id: `${id}`, legacy_id: id, make: `Car ${id}` }));
  store.dispatch(listingsChanged({ rows, paging: { ...pagingAtStart, isLoading: false } }));
  renderWithProviders(<ListingRows />, { store });
  await act(async () => jest.runOnlyPendingTimers());
  mockDrawn.length = 0;
  return store;
}

test('a change to one listing draws that listing only', async () => {
  const store = await showRows(11, 22, 33, 44);
  await act(async () => {
    store.dispatch(updateListing({ operation: 'selection', index: 2, listing: { isSelected: true } }));
  });
  expect(mockDrawn).toEqual([33]);
});
