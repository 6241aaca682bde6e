import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, StyleSheet, TextInput, View } from 'react-native';
import { followFinger } from './finger';
import { FingerGuard, useFingerGuard, useQuestionGuard } from './fingerGuard';
import { GROUND } from './layers';
import { Overlay } from './Overlay';

jest.useFakeTimers();

function Place() {
  useFingerGuard();
  return <View />;
}

function Question() {
  useQuestionGuard();
  return <View />;
}

const App = ({ sheets = 0, children }: { sheets?: number; children?: ReactNode }) => (
  <View testID="app" {...followFinger}>
    {sheets ? null : children}
    <Overlay isOpen={sheets > 0}>{sheets ? children : null}</Overlay>
    <Overlay isOpen={sheets > 1}>{null}</Overlay>
    <FingerGuard layer={GROUND} />
  </View>
);

const tap = () =>
  fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', {
    nativeEvent: { pageX: 100, pageY: 500 },
  });

const EVERYWHERE = StyleSheet.flatten(StyleSheet.absoluteFill);
const AROUND_THE_FINGER = { left: 52, top: 452, width: 96, height: 96 };

const guarded = () =>
  screen.queryAllByTestId('finger-guard').map(({ props }) => StyleSheet.flatten(props.style));

/** In steps, each of which draws what it has changed. */
function pass(time: number) {
  for (let rest = time; rest > 0; rest -= 50) act(() => jest.advanceTimersByTime(Math.min(rest, 50)));
}

/** This place takes no tap for so long, whatever is tapped meanwhile, and no other does. */
function expectGuard(area: object, time: number) {
  pass(time - 1);
  expect(guarded()).toEqual([expect.objectContaining(area)]);
  tap();
  pass(1);
  expect(guarded()).toEqual([]);
}

const page = (
  <App>
    <Place />
  </App>
);
const pageWithQuestion = (
  <App>
    <Question />
    <Place />
  </App>
);
const pageWithDialog = (
  <App>
    <Overlay isOpen>{null}</Overlay>
  </App>
);

test.each([
  ['a page, for a moment only', <App />, page, 150],
  ['a page that asks something, until that can have been read', <App />, pageWithQuestion, 800],
  ['a sheet, until it can have been read', <App />, <App sheets={1} />, 800],
  ['the page below a sheet', <App sheets={1} />, <App />, 400],
  ['the page below a dialog, which leaves at once', pageWithDialog, <App />, 400],
  ['the sheet below a sheet', <App sheets={2} />, <App sheets={1} />, 400],
])('a second tap presses nothing where the first has brought up %s', async (_, before, after, time) => {
  await render(before);
  pass(1000);
  expect(guarded()).toEqual([]);
  tap();
  await screen.rerender(after);
  expectGuard(AROUND_THE_FINGER, time);
});

test('what opens or closes by itself takes no tap that was aimed before, and a price in it none that follows', async () => {
  await render(<App />);
  tap();
  for (const sheets of [1, 0]) {
    pass(1000);
    await screen.rerender(<App sheets={sheets} />);
    expectGuard(EVERYWHERE, 500);
  }
  pass(1000);
  await screen.rerender(<App sheets={1} />);
  pass(400);
  await screen.rerender(
    <App sheets={1}>
      <Place />
    </App>,
  );
  expectGuard(AROUND_THE_FINGER, 800);
});

test.each([
  ['fingers that were typing press nothing in what opens by itself, until they have noticed', 'Show', 1000],
  ['whoever has put the keyboard away taps again as ever, though the field keeps the focus', 'Hide', 500],
])('%s', async (_, keyboard, time) => {
  await render(<App />);
  pass(1000);
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  DeviceEventEmitter.emit('keyboardDidShow', {});
  DeviceEventEmitter.emit(`keyboardDid${keyboard}`, {});
  await screen.rerender(<App sheets={1} />);
  field.mockRestore();
  expectGuard(EVERYWHERE, time);
});
