import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, TextInput, View } from 'react-native';
import { followFinger, goingBack } from './finger';
import { FingerGuard, useFingerGuard } from './fingerGuard';
import { GROUND } from './layers';
import { Overlay } from './Overlay';

jest.useFakeTimers();

const Price = () => {
  useFingerGuard();
  return <View testID="price" />;
};

const App = ({ isOpen, hasPrice }: { isOpen: boolean; hasPrice?: boolean }) => (
  <View testID="app" {...followFinger}>
    <Overlay isOpen={isOpen}>{hasPrice ? <Price /> : <View testID="sheet" />}</Overlay>
    <FingerGuard layer={GROUND} />
  </View>
);

const tap = () =>
  fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', {
    nativeEvent: { pageX: 100, pageY: 500 },
  });

const EVERYWHERE = StyleSheet.flatten(StyleSheet.absoluteFill);
const AROUND_THE_FINGER = { left: 52, top: 452, width: 96, height: 96 };

const guard = () => {
  const found = screen.queryByTestId('finger-guard');
  return found && StyleSheet.flatten(found.props.style);
};

test.each([
  ['that a tap has asked for takes no second one there', tap, AROUND_THE_FINGER, 500],
  [
    'with "Back" takes the next "Back" sooner',
    () => {
      tap();
      goingBack()();
    },
    AROUND_THE_FINGER,
    150,
  ],
  ['by itself takes no tap that was aimed before', () => {}, EVERYWHERE, 500],
])('what opens or closes %s, for one fixed moment', async (_, ask, area, time) => {
  await render(<App isOpen={false} />);
  tap();
  for (const isOpen of [true, false]) {
    act(() => jest.advanceTimersByTime(1000));
    expect(guard()).toBeNull();
    ask();
    await screen.rerender(<App isOpen={isOpen} />);
    act(() => jest.advanceTimersByTime(time - 1));
    expect(guard()).toMatchObject(area);
    tap();
    act(() => jest.advanceTimersByTime(1));
    expect(guard()).toBeNull();
  }
});

test('a price takes no tap for as long, though its sheet came so late that everything is guarded already', async () => {
  await render(<App isOpen={false} />);
  tap();
  act(() => jest.advanceTimersByTime(1000));
  await screen.rerender(<App isOpen />);
  act(() => jest.advanceTimersByTime(400));
  await screen.rerender(<App isOpen hasPrice />);
  act(() => jest.advanceTimersByTime(499));
  expect(guard()).toMatchObject(EVERYWHERE);
  act(() => jest.advanceTimersByTime(1));
  expect(guard()).toBeNull();
});

test('fingers that were typing press nothing in what opens by itself, until they have noticed', async () => {
  await render(<App isOpen={false} />);
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  await screen.rerender(<App isOpen />);
  field.mockRestore();
  act(() => jest.advanceTimersByTime(999));
  expect(guard()).toMatchObject(EVERYWHERE);
  act(() => jest.advanceTimersByTime(1));
  expect(guard()).toBeNull();
});
