import { pagingAtStart } from '@sellvane/platform/lists/paging';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { listingsChanged } from '#/features/listings';
import { createStore, renderWithProviders } from '#test/renderWithProviders';
import { ListingItemSwipable } from './ListingItemSwipable';

jest.mock('@sellvane/platform/screenReader', () => ({ useScreenReader: () => true }));

/** What Android and iOS take for gestures of their own. */
const GESTURES = /^(activate|longpress|increment|decrement|expand|collapse|magicTap|escape)$/;

function renderRow(status: 'live' | 'paused') {
  const store = createStore({
    authState: { ...createStore().getState().authState, currentPermissions: ['*'] },
  });
  const rows = [{ id: 'a', legacy_id: 1, make: 'Toyota', model: 'Hilux', status, price: 90_000 }];
  store.dispatch(listingsChanged({ rows, paging: { ...pagingAtStart, isLoading: false } }));
  renderWithProviders(
    <ListingItemSwipable index={0} listingLayout={150} handleSwipeGestureControl={() => {}} />,
    { store },
  );
}
const row = () => screen.getByRole('button', { name: /Toyota Hilux/ });
const offered = (): { name: string; label: string }[] => row().props.accessibilityActions ?? [];

test.each([
  ['live', ['Select ', 'Edit', 'Delete', 'Deactivate']],
  ['paused', ['Select ', 'Delete', 'Activate']],
] as const)(
  'a screen reader is offered what can be done with a %s car, beside the double tap',
  (status, labels) => {
    renderRow(status);
    expect(offered().map(({ label }) => label)).toEqual(labels);
    expect(offered().filter(({ name }) => GESTURES.test(name))).toEqual([]);
  },
);

test('a screen reader meets a car as one button, which it can select, and which says so', async () => {
  renderRow('live');
  await act(async () => {
    fireEvent(row(), 'accessibilityAction', { nativeEvent: { actionName: offered()[0]!.name } });
  });
  expect(row()).toBeSelected();
  // The check box only shows it: a press on it would be lost.
  expect(within(row()).queryByRole('checkbox')).toBeNull();

  fireEvent.press(row());
  expect(row()).not.toBeSelected();
  expect(offered()).toEqual([]);
});
