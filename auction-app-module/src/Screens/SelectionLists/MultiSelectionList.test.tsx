/*
 * Mounts the list of makes in a real navigator and proves that its confirm button sits inside the
 * view that gives way to the keyboard. Layout and keyboard events are sent by hand, as no native
 * side measures anything here.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { MultiSelectionList } from './MultiSelectionList';

const Stack = createNativeStackNavigator();

test('makes can be confirmed while the keyboard is open', async () => {
  fakeBackOffice({});
  renderInAuctions(
    <Stack.Navigator>
      <Stack.Screen name="Makes" component={MultiSelectionList} initialParams={{}} />
    </Stack.Navigator>,
  );
  const page = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType(View)[0]!;
  within(page).getByTestId('makes-confirm');
  // The page ends at 120 + 724 = 844 and the keyboard begins at 544, so 844 - 544 = 300 must be
  // padded. The layout has to arrive first: without a known frame the padding stays 0.
  const layout = { x: 0, y: 120, width: 390, height: 724 };
  await act(async () => fireEvent(page, 'layout', { nativeEvent: { layout }, persist: jest.fn() }));
  await act(async () => {
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 544, height: 300 } });
  });
  expect(StyleSheet.flatten(page.props.style)).toMatchObject({ paddingBottom: 300 });
});
