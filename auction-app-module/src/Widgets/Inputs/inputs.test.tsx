import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { CustomSlider } from './CustomSlider';
import { FormInput } from './FormInput';
import { SingleSelectInputField } from './SingleSelectInputField';

afterEach(() => jest.useRealTimers());

const optionsOf = (count: number) => Array.from({ length: count }, (_, id) => ({ id, name: `city ${id}` }));

it.each([
  [5, false, 'chips'],
  [6, false, 'a sheet'],
  [2, true, 'a sheet'],
])('offers %d options (sheet asked for: %s) in %s', async (count, showBottomSheet, place) => {
  const onItemPress = jest.fn();
  const options = optionsOf(count);
  renderInAuctions(
    <SingleSelectInputField
      testID="city"
      title="City"
      selectedValue={{ id: 0, name: 'as it was saved' }}
      {...{ options, showBottomSheet, onItemPress }}
    />,
  );
  expect(screen.queryAllByRole('radio')).toHaveLength(place === 'chips' ? count : 0);
  if (place !== 'chips') fireEvent.press(screen.getByTestId('city'));

  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent('City 0');
  fireEvent.press(screen.getByText('City 1'));
  expect(onItemPress.mock.calls).toEqual([[options[1], 1]]);
});

it('empties a text field by its cross', () => {
  const onChangeText = jest.fn();
  renderInAuctions(<FormInput title="Address" value="Deira" showActionButton onChangeText={onChangeText} />);
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(onChangeText.mock.calls).toEqual([['']]);
});

it('keeps a year that is typed before the thumb has rested', () => {
  jest.useFakeTimers();
  const updatedValues = jest.fn();
  renderInAuctions(<CustomSlider testID="year" minVal={2000} maxVal={2026} updatedValues={updatedValues} />);
  const [track, from] = [screen.getByTestId('year-track'), screen.getByTestId('year-from')];
  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 300, height: 40 } } });

  const drag = getByGestureTestId('thumb-drag');
  // As the gesture library numbers them.
  const [DOWN, MOVE] = [1, 2];
  const touch = (eventType: number, id: number, x: number) =>
    DeviceEventEmitter.emit('onGestureHandlerEvent', {
      handlerTag: drag.handlerTag,
      eventType,
      numberOfTouches: id + 1,
      changedTouches: [{ id, x, absoluteX: x }],
    });
  touch(DOWN, 0, 20);
  touch(MOVE, 0, 90);
  // Another finger rests on the slider, and trembles.
  touch(DOWN, 1, 250);
  touch(MOVE, 1, 254);
  act(() => fireGestureHandler(drag));
  fireEvent(from, 'focus');
  fireEvent.changeText(from, '2005');
  act(() => jest.runAllTimers());
  fireEvent(from, 'blur');
  expect(updatedValues.mock.calls).toEqual([[[2000, 2026]], [[2007, 2026]], [[2005, 2026]]]);
});

it('keeps the last digit of a year that a busy phone draws only after the field was left', () => {
  const updatedValues = jest.fn();
  renderInAuctions(<CustomSlider testID="year" minVal={2000} maxVal={2026} updatedValues={updatedValues} />);
  const from = screen.getByTestId('year-from');
  fireEvent.changeText(from, '200');
  act(() => {
    fireEvent.changeText(from, '2005');
    fireEvent(from, 'blur');
  });
  expect(updatedValues).toHaveBeenLastCalledWith([2005, 2026]);
});
