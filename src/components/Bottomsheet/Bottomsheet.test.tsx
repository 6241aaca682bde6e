import { SLIDE_DURATION } from '@sellvane/platform/overlay/useSheetSlide';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Bottomsheet } from '.';

const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
const KEYBOARD = 300;

const raiseKeyboard = () =>
  act(async () => {
    DeviceEventEmitter.emit('keyboardDidShow', {
      endCoordinates: {
        screenX: 0,
        screenY: WINDOW.height - KEYBOARD,
        width: WINDOW.width,
        height: KEYBOARD,
      },
    });
  });

test.each([
  ['rises above the keyboard', undefined, KEYBOARD],
  ['leaves that to an owner who follows the keyboard', KEYBOARD, 0],
])('a sheet %s', async (_, bottom, room) => {
  await render(<Bottomsheet open onClose={jest.fn()} bottom={bottom} />);
  const frame = screen.getByTestId('bottomsheet');
  await fireEvent(frame, 'layout', { nativeEvent: { layout: WINDOW }, persist: jest.fn() });
  await raiseKeyboard();
  expect(frame).toHaveStyle({ paddingBottom: room });
});

test.each([
  ['closes', true, 1],
  ['comes back if a purchase has begun in it meanwhile', false, 0],
])('a sheet that was sent away %s', async (_, isDismissible, closings) => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  await render(<Bottomsheet open onClose={onClose} />);
  await fireEvent.press(screen.getByTestId('bottomsheet-close-btn'));
  await screen.rerender(<Bottomsheet open onClose={onClose} isDismissible={isDismissible} />);
  await act(async () => jest.advanceTimersByTime(SLIDE_DURATION));
  expect(onClose).toHaveBeenCalledTimes(closings);
  jest.useRealTimers();
});
