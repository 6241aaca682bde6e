import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, TextInput, View } from 'react-native';
import { FingerGuard, followFinger } from './fingerGuard';
import { GROUND } from './layers';
import { Overlay } from './Overlay';

jest.useFakeTimers();

const App = ({ isOpen }: { isOpen: boolean }) => (
  <View testID="app" {...followFinger}>
    <Overlay isOpen={isOpen}>
      <View testID="sheet" />
    </Overlay>
    <FingerGuard layer={GROUND} />
  </View>
);

/** The corners of what takes the second tap. */
function guard() {
  const found = screen.queryByTestId('finger-guard');
  if (!found) return undefined;
  const { left, top, width, height } = StyleSheet.flatten(found.props.style);
  return [left, top, left + width, top + height];
}

test('what opens or closes under a finger takes no tap there, for a moment', async () => {
  await render(<App isOpen={false} />);
  fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', {
    nativeEvent: { pageX: 100, pageY: 500 },
  });
  expect(guard()).toBeUndefined();

  for (const isOpen of [true, false]) {
    await screen.rerender(<App isOpen={isOpen} />);
    expect(guard()).toEqual([52, 452, 148, 548]);
    act(() => jest.advanceTimersByTime(399));
    expect(guard()).toBeDefined();
    act(() => jest.advanceTimersByTime(1));
    expect(guard()).toBeUndefined();
  }
});

test('fingers that were typing press nothing in what opens by itself, until they pause', async () => {
  await render(<App isOpen={false} />);
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  await screen.rerender(<App isOpen />);
  field.mockRestore();

  for (const _ of ['m', 'a', 'n']) {
    act(() => jest.advanceTimersByTime(300));
    expect(StyleSheet.flatten(screen.getByTestId('finger-guard').props.style)).toMatchObject(
      StyleSheet.absoluteFill,
    );
    fireEvent(screen.getByTestId('finger-guard'), 'responderGrant');
  }
  act(() => jest.advanceTimersByTime(400));
  expect(guard()).toBeUndefined();
});
