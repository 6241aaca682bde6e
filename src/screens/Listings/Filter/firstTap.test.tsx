import { act, fireEvent, fireEventAsync, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { FilterScreen } from '.';

jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');

/** As on a phone, where whatever lies around an element may take a touch before it arrives. */
async function tap(element: ReactTestInstance) {
  const around: ReactTestInstance[] = [];
  for (let node: ReactTestInstance | null = element; node; node = node.parent) around.push(node);
  const isTaken = around.some(
    ({ type, props }) =>
      typeof type === 'string' && props.onStartShouldSetResponderCapture?.({ target: {}, nativeEvent: {} }),
  );
  if (!isTaken) await fireEventAsync.press(element);
}

test('with the keyboard open, the first tap on a make chooses it, and the first on "Apply" applies it', async () => {
  await signInDealer();
  const makes = ['Audi', 'Toyota'].map((name, id) => ({ id, name, model: [] }));
  fakeMarketplace({ '/dealer/v1/listing/facet/': call => call.answer(200, { make: makes }) });
  renderWithProviders(<FilterScreen />);
  await tap(await screen.findByTestId('filters-make-nav-btn'));

  fireEvent(screen.getByTestId('header-search'), 'focus', { nativeEvent: {} });
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  await tap(screen.getByText('Toyota'));
  await tap(screen.getByTestId('options-apply-btn'));
  expect(screen.getByTestId('filters-make-nav-btn')).toHaveTextContent(/Toyota/);
});
