import { act, fireEvent, screen } from '@testing-library/react-native';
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
  const at = (pageX: number, identifier = 0) => ({
    nativeEvent: { identifier, pageX, pageY: 0, locationX: pageX },
  });

  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 300, height: 40 } } });
  fireEvent(track, 'responderGrant', at(20));
  fireEvent(track, 'responderMove', at(90));
  // Another finger moves, too, and is lifted last.
  fireEvent(track, 'responderMove', at(250, 1));
  fireEvent(track, 'responderRelease', at(250, 1));
  fireEvent(from, 'focus');
  fireEvent.changeText(from, '2005');
  act(() => jest.runAllTimers());
  fireEvent(from, 'blur');
  expect(updatedValues.mock.calls).toEqual([[[2000, 2026]], [[2007, 2026]], [[2005, 2026]]]);
});
