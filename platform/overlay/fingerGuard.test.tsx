import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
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
