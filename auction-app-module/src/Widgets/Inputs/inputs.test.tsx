import { fireEvent, screen } from '@testing-library/react-native';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { FormInput } from './FormInput';
import { SingleSelectInputField } from './SingleSelectInputField';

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

  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent('city 0');
  fireEvent.press(screen.getByText('city 1'));
  expect(onItemPress.mock.calls).toEqual([[options[1], 1]]);
});

it('empties a text field by its cross', () => {
  const onChangeText = jest.fn();
  renderInAuctions(<FormInput title="Address" value="Deira" showActionButton onChangeText={onChangeText} />);
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(onChangeText.mock.calls).toEqual([['']]);
});
