import { pagingAtStart } from '@sellvane/platform/lists/paging';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { listingsChanged } from '#/features/listings';
import { createStore, renderWithProviders } from '#test/renderWithProviders';
import { ListingItemSwipable } from './ListingItemSwipable';

jest.mock('@sellvane/platform/screenReader', () => ({ useScreenReader: () => true }));

test('a screen reader meets a car as one button, which it can select, and which says so', async () => {
  const store = createStore({
    authState: { ...createStore().getState().authState, currentPermissions: ['*'] },
  });
  const rows = [
    { id: 'a', legacy_id: 1, make: 'Toyota', model: 'Hilux', status: 'live' as const, price: 90_000 },
  ];
  store.dispatch(listingsChanged({ rows, paging: { ...pagingAtStart, isLoading: false } }));
  renderWithProviders(
    <ListingItemSwipable index={0} listingLayout={150} handleSwipeGestureControl={() => {}} />,
    { store },
  );
  const row = () => screen.getByRole('button', { name: /Toyota Hilux/ });
  const offered = () => (row().props.accessibilityActions ?? []).map(({ name }: { name: string }) => name);

  expect(offered()).toEqual(['select', 'edit', 'delete', 'deactivate']);
  await act(async () => {
    fireEvent(row(), 'accessibilityAction', { nativeEvent: { actionName: 'select' } });
  });
  expect(row()).toBeSelected();
  // The check box only shows it: a press on it would be lost.
  expect(within(row()).queryByRole('checkbox')).toBeNull();

  fireEvent.press(row());
  expect(row()).not.toBeSelected();
  expect(offered()).toEqual([]);
});
